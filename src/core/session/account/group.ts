import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { sharedStore } from '@/core/platform/shared-storage';
import { accountAtom, type AccountState } from '@/core/session/state/account';

/** Tells the phone's wallet extension, which runs apart from the app, whose session it is. */
export function useSetGroupAccount() {
  const account = useAtomValue(accountAtom);
  useEffect(() => {
    if (account.accountId) sharedStore().write('account', JSON.stringify(account));
    else sharedStore().delete('account');
  }, [account]);
}

/** Whose session it is, for the extension. */
export async function getGroupAccount(): Promise<AccountState | undefined> {
  const entry = sharedStore().read('account');
  return entry === undefined ? undefined : (JSON.parse(entry) as AccountState);
}
