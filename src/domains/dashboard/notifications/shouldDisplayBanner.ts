import dayjs from 'dayjs';
import { now } from '@/core/platform/clock';
import { readUkTime } from '@/components/formatters/ukTime';

const dateOf = (text: unknown) => {
  const date = typeof text === 'string' ? dayjs(readUkTime(text)) : undefined;
  return date?.isValid() ? date : undefined;
};

/** A banner without a readable end shows until it is taken away, whatever its start says. */
export function shouldDisplayBanner(message?: string, from?: unknown, to?: unknown): boolean {
  if (!message) return false;
  const end = dateOf(to);
  return !end || dayjs(now()).isBetween(dateOf(from) ?? dayjs(0), end);
}
