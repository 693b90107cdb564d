import { hasErrorText } from '@/core/graphql/errorText';

/** Whether the API refused the request until the customer has entered a one-time code. */
export const hasOTPError = (error: unknown) => hasErrorText(error, 'SCA is required');
