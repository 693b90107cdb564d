import { useState } from 'react';
import { FinancePaymentMethodType } from '@/core/graphql/schema.generated';
import { useAccount } from '@/core/session/state/account';
import { LoadingOverlayBranded } from '@/components/loading';
import { accountReferenceOf } from './accountReference';
import { useListFinancePaymentMethodsQuery } from './bank.generated';
import { BankAccountsList } from './BankAccountsList';
import { Checkout } from './Checkout';

type Props = {
  walletId: string;
  /** In pence. */
  amount: number;
  /** Called when the checkout opens. From then on the customer may have paid. */
  onOpen: () => void;
  onAbort: () => void;
};

/** A payment by bank transfer: the choice of an account, if the customer has used one before, then the checkout. */
export function PayByBank(payment: Props) {
  const accountReference = accountReferenceOf(useAccount().accountNumber);
  const { data, loading } = useListFinancePaymentMethodsQuery({
    variables: { accountReference, type: FinancePaymentMethodType.OpenBanking },
    fetchPolicy: 'network-only',
  });
  /** The token of the chosen account. A new account has none. */
  const [choice, setChoice] = useState<{ token?: string }>();

  const accounts = data?.listFinancePaymentMethods ?? [];
  // Without known accounts the checkout opens at once, and asks for the account itself. It stays open if a retry loads
  // accounts later.
  if (!choice && !loading && accounts.length === 0) setChoice({});
  if (choice) {
    return <Checkout {...payment} accountReference={accountReference} paymentMethodToken={choice.token} />;
  }
  if (loading) return <LoadingOverlayBranded />;
  return <BankAccountsList accounts={accounts} onContinue={(token) => setChoice({ token })} />;
}
