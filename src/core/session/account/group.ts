import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { sharedStore } from '@/core/platform/shared-storage';
import { accountAtom, type AccountState } from '@/core/session/state/account';

/** Stores the account for the phone's wallet extension, which runs in a process of its own. */
export function useSetGroupAccount() {
  const account = useAtomValue(accountAtom);
  useEffect(() => {
    if (account.accountId) sharedStore().write('account', JSON.stringify(account));
    else sharedStore().delete('account');
  }, [account]);
}

/** The stored account. The wallet extension reads it here. */
export async function getGroupAccount(): Promise<AccountState | undefined> {
  const entry = sharedStore().read('account');
  return entry === undefined ? undefined : (JSON.parse(entry) as AccountState);
}
