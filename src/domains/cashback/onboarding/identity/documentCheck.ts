import { confirmed } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { defineAction, tellFailure } from '@/components/actions';
import { CbcCreateDocumentCheckDocument } from './identity.generated';
import { checkStateOf } from './identityRules';
import { fetchAccount, refreshAccount } from './refreshAccount';

type Photos = {
  /** The state of the account's check when the photos were taken. */
  state: string;
  sentAt: number;
};

/** Requests a check of the photos that were uploaded. Its subject is always "customer". */
export const documentCheck = defineAction<Photos, object>({
  async send() {
    const { data } = await client.mutate({
      mutation: CbcCreateDocumentCheckDocument,
      context: { withCastleToken: true },
    });
    confirmed(data?.cbcCreateDocumentCheck);
    return {};
  },
  async check({ state }) {
    const account = await fetchAccount();
    return account && checkStateOf(account) !== state ? {} : undefined;
  },
  onDone: () => void refreshAccount(),
  onUntold: tellFailure('your photos were sent'),
});
