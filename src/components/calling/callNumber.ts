import { buildSettings } from '@/core/buildSettings';
import { openURL } from './openURL';

export const sanitizeNumber = (number: string) => number && number.trim().replaceAll(' ', '');

export const callNumber = (number: string): void =>
  openURL(
    `tel:${sanitizeNumber(number)}`,
    number,
    "We couldn't start a call, so we copied phone number to your clipboard instead.",
  );

/** Takes no arguments, so that it can be a press handler. */
export const callCustomerServices = (): void => callNumber(buildSettings.customerServicesPhone);
