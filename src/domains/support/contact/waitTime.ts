/** In whole minutes. */
export const formatWaitTime = (seconds: number) => Math.ceil(seconds / 60);

/** Without a known time, its line stays empty, so that the rows below don't move when it arrives. */
export function decorateEstimatedWaitTime(subtitle: string, seconds?: number | null) {
  if (!seconds) return `${subtitle}\n `;
  const minutes = formatWaitTime(seconds);
  return `${subtitle}\nEstimated wait: ${minutes} minute${minutes > 1 ? 's' : ''}`;
}
