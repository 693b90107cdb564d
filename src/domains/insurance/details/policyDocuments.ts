import type { Policy } from './types';

/** The documents of a policy. Their test ids count the server's list, which can have gaps. */
export const policyDocuments = ({ documents }: Pick<Policy, 'documents'>) =>
  (documents ?? []).flatMap((document, place) =>
    document ? { ...document, testID: `policy-document-button-${place}` } : [],
  );
