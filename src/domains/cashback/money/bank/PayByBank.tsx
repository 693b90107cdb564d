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
  /** Pence. */
  amount: number;
  /** From now on the customer may have paid. */
  onOpen: () => void;
  onAbort: () => void;
};

/** First the account, if the customer has paid from one before, then the checkout. */
export function PayByBank(payment: Props) {
  const accountReference = accountReferenceOf(useAccount().accountNumber);
  const { data, loading } = useListFinancePaymentMethodsQuery({
    variables: { accountReference, type: FinancePaymentMethodType.OpenBanking },
    fetchPolicy: 'network-only',
  });
  /** The token of an account, or none for a new one. */
  const [choice, setChoice] = useState<{ token?: string }>();

  const accounts = data?.listFinancePaymentMethods ?? [];
  // Without a list, the checkout asks for the account. It stays then, even if the list comes after all.
  if (!choice && !loading && accounts.length === 0) setChoice({});
  if (choice) {
    return <Checkout {...payment} accountReference={accountReference} paymentMethodToken={choice.token} />;
  }
  if (loading) return <LoadingOverlayBranded />;
  return <BankAccountsList accounts={accounts} onContinue={(token) => setChoice({ token })} />;
}
