import type { CrashEvent } from '@/core/platform/crash-reporter';
import type { Sandbox } from '../../sandbox/core/sandbox';

/** The crash reports in the sandbox's log. An envelope is a header, then pairs of lines: a type and its content. */
export const crashReports = ({ log }: Sandbox) =>
  log
    .list()
    .filter(({ service }) => service === 'crash')
    .flatMap(({ body }) => body as { type?: string }[])
    .flatMap((line, index, lines) => (lines[index - 1]?.type === 'event' ? [line as CrashEvent] : []));
