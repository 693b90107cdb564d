/** In whole minutes. */
export const formatWaitTime = (seconds: number) => Math.ceil(seconds / 60);

export function decorateEstimatedWaitTime(subtitle: string, seconds?: number | null) {
  if (!seconds) return subtitle;
  const minutes = formatWaitTime(seconds);
  return `${subtitle}\nEstimated wait: ${minutes} minute${minutes > 1 ? 's' : ''}`;
}
