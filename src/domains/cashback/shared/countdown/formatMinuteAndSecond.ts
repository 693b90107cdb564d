/**
 * Turns seconds into clock text, dropping fractions, so 75.9 also gives 1:15; hours appear from
 * 3600 on, with two-digit minutes.
 */
const twoDigits = (value: number) => String(value).padStart(2, '0');

/** 75 is 1:15, and 3725 is 1:02:05. */
export function formatMinuteAndSecond(seconds: number) {
  const whole = Math.floor(seconds);
  const hours = Math.floor(whole / 3600);
  const minutes = Math.floor((whole % 3600) / 60);
  const end = twoDigits(whole % 60);
  return hours > 0 ? `${hours}:${twoDigits(minutes)}:${end}` : `${minutes}:${end}`;
}
