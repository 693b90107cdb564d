import { ServiceStatus } from '@/app/graphql/schema.generated';
import { readUkTime } from '@/components/formatters/ukTime';

type Service = { status: ServiceStatus; liveSince: { date: string | null } | null };

const DAY = 86_400_000;
const NEWS_DAYS = 14;

/** When the newest of the live services went live, if that is known. */
export function getLatestLiveDate(services: readonly Service[] = []): Date | undefined {
  const times = services
    .filter(({ status }) => status === ServiceStatus.Live)
    .map(({ liveSince }) => readUkTime(liveSince?.date ?? ''))
    .filter((time) => !Number.isNaN(time));
  return times.length > 0 ? new Date(Math.max(...times)) : undefined;
}

type Group = { status?: ServiceStatus; liveDate?: Date };

/** Nothing is on its way, and nothing went live lately. */
export const liveServicesExceed14Days = (groups: readonly Group[], now = Date.now()) =>
  groups.every(({ status, liveDate }) => {
    if (status === ServiceStatus.None || status === ServiceStatus.Ended) return true;
    return (
      status !== ServiceStatus.InProgress &&
      liveDate !== undefined &&
      (now - liveDate.getTime()) / DAY > NEWS_DAYS
    );
  });
