import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { sharedStore } from '@/app/platform/shared-storage';
import { accountAtom } from '@/auth/session/state/account';

/** Tells the phone's wallet extension, which runs apart from the app, whose session it is. */
export function useSetGroupAccount() {
  const account = useAtomValue(accountAtom);
  useEffect(() => {
    if (account.accountId) sharedStore().write('account', JSON.stringify(account));
    else sharedStore().delete('account');
  }, [account]);
}
