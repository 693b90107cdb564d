import { ServiceStatus } from '@/core/graphql/schema.generated';
import { now } from '@/core/platform/clock';
import { readUkTime } from '@/components/formatters/ukTime';

type Service = { status: ServiceStatus; liveSince: { date: string | null } | null };

const DAY = 86_400_000;
const NEWS_DAYS = 14;

/** The latest date on which one of the live services went live. Undefined if there is none. */
export function getLatestLiveDate(services: readonly Service[] = []): Date | undefined {
  const times = services
    .filter(({ status }) => status === ServiceStatus.Live)
    .map(({ liveSince }) => readUkTime(liveSince?.date ?? ''))
    .filter((time) => !Number.isNaN(time));
  return times.length > 0 ? new Date(Math.max(...times)) : undefined;
}

type Group = { status?: ServiceStatus; liveDate?: Date };

/** Whether no service is in progress, and none went live in the last 14 days. */
export const liveServicesExceed14Days = (groups: readonly Group[], moment = now()) =>
  groups.every(({ status, liveDate }) => {
    if (status === ServiceStatus.None || status === ServiceStatus.Ended) return true;
    return (
      status !== ServiceStatus.InProgress &&
      liveDate !== undefined &&
      (moment - liveDate.getTime()) / DAY > NEWS_DAYS
    );
  });
