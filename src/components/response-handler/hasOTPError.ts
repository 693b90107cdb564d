import { hasErrorText } from '@/core/graphql/errorText';

/** The API says so in place of an answer until the customer has entered a one-time code. */
export const hasOTPError = (error: unknown) => hasErrorText(error, 'SCA is required');
