import { startCrashReporter, type CrashEvent } from '@/app/platform/crash-reporter';
import { deviceInfo } from '@/app/platform/device';
import { settings } from '@/app/settings';
import { withoutCauses, withoutQueries } from './privacy';

export async function initSentry(beforeSend: (event: CrashEvent) => Promise<CrashEvent>) {
  if (settings.isCrashReportingOff) return;
  const { bundleId, version, buildNumber } = deviceInfo;
  await startCrashReporter({
    dsn: settings.crashReportDsn,
    release: `${bundleId}@${version}+${buildNumber}`,
    dist: buildNumber,
    environment: 'production',
    appHangTimeoutInterval: 3,
    tracesSampleRate: 0.05,
    beforeSend: async (event) => withoutQueries(withoutCauses((await beforeSend(event)) as typeof event)),
    beforeSendTransaction: withoutQueries,
    beforeBreadcrumb: ({ data, ...breadcrumb }) =>
      withoutQueries({
        ...breadcrumb,
        // Of a log line its text is enough; what else was logged with it may be anything.
        ...(breadcrumb.category !== 'console' && { data }),
      }),
  });
}
