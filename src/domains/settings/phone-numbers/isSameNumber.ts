import { formatPhoneNumber } from '@/components/formatters/formatPhoneNumber';

/** Whether two texts are the same phone number, whatever their spaces. */
export const isSameNumber = (one: unknown, other: unknown) =>
  formatPhoneNumber(one) === formatPhoneNumber(other);
