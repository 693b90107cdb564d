import { hasErrorText } from '@/core/graphql/errorText';

/** Whether the API responded that the supplier is still setting up the account. */
export const hasAccountProcessing = (error: unknown) => hasErrorText(error, 'AccountProcessing');
