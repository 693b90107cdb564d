/*
 * Starts the crash reporter with the app's release data, unless reporting is switched off, and has
 * reports, transactions and breadcrumbs cleaned on their way out.
 */
import { startCrashReporter, type CrashEvent } from '@/core/platform/crash-reporter';
import { deviceInfo } from '@/core/platform/device';
import { buildSettings } from '@/core/buildSettings';
import { logText, withoutCauses, withoutQueries } from './privacy';

export async function initSentry(beforeSend: (event: CrashEvent) => Promise<CrashEvent>) {
  if (buildSettings.isCrashReportingOff) return;
  const { bundleId, version, buildNumber } = deviceInfo;
  await startCrashReporter({
    dsn: buildSettings.crashReportDsn,
    release: `${bundleId}@${version}+${buildNumber}`,
    dist: buildNumber,
    environment: 'production',
    appHangTimeoutInterval: 3,
    tracesSampleRate: 0.05,
    // The order matters: the caller's hook gets an event without causes, and queries are cut last
    // so that addresses which the hook adds are cut too.
    beforeSend: async (event) => withoutQueries((await beforeSend(withoutCauses(event))) as typeof event),
    beforeSendTransaction: withoutQueries,
    // Console breadcrumbs lose their data, and their message is rebuilt with logged objects
    // blanked.
    beforeBreadcrumb: ({ data, ...breadcrumb }) =>
      withoutQueries(
        breadcrumb.category === 'console'
          ? { ...breadcrumb, message: logText(data?.arguments) }
          : { ...breadcrumb, data },
      ),
  });
}
