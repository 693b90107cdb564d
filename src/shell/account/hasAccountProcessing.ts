import { hasErrorText } from '@/core/graphql/errorText';

/** The API says so in place of an answer while the supplier still sets the account up. */
export const hasAccountProcessing = (error: unknown) => hasErrorText(error, 'AccountProcessing');
