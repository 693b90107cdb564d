/*
 * Takes a top-up by bank transfer from the choice of an account to the checkout page. The hook
 * supplies the order and the payment's state and actions, and nothing about accounts is requested
 * until the order exists. Choosing an account, or having none to choose from, mounts the part that
 * calls `pay`. The address that then arrives as `page` puts the checkout on screen.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { FinancePaymentMethodType } from '@/core/graphql/schema.generated';
import { useAccount } from '@/core/session/state/account';
import { ErrorScreen } from '@/components/error-screen/ErrorScreen';
import { LoadingOverlayBranded } from '@/components/loading';
import { NavigationContainer } from '@/components/navigation-container';
import { useListFinancePaymentMethodsQuery } from './bank.generated';
import { BankAccountsList } from './BankAccountsList';
import { Checkout } from './Checkout';
import { accountReferenceOf, type PayerAccount } from './bankTopUp';
import { useTopUpOpenBanking } from './useTopUpOpenBanking';

export const TEST = { SCREEN: 'top-up-open-banking', LOADING: 'loading-container', ERROR: 'error-container' };

export function TopUpOpenBanking() {
  // The order only decides whether the payment part is mounted. The rest of the hook's result is
  // passed down as it is.
  const { order, ...payment } = useTopUpOpenBanking();
  return (
    <NavigationContainer title="Top up" scrollable={false}>
      <View testID={TEST.SCREEN} style={{ flex: 1 }}>
        {order ? <PayByBank {...payment} /> : <LoadingOverlayBranded />}
      </View>
    </NavigationContainer>
  );
}

type Payment = Pick<ReturnType<typeof useTopUpOpenBanking>, 'page' | 'hasFailed' | 'pay' | 'abort'>;

/** A payment by bank transfer: the choice of an account, if the customer has used one before, then the checkout. */
function PayByBank(payment: Payment) {
  const accountReference = accountReferenceOf(useAccount().accountNumber);
  const { data, loading } = useListFinancePaymentMethodsQuery({
    variables: { accountReference, type: FinancePaymentMethodType.OpenBanking },
    fetchPolicy: 'network-only',
  });
  /** The chosen account. A new one has no token. */
  const [account, setAccount] = useState<PayerAccount>();

  // A failed request and a null list both count as no accounts, so neither can block a top-up.
  const accounts = data?.listFinancePaymentMethods ?? [];
  // Without known accounts the checkout opens at once, and asks for the account itself. It stays open if a retry loads
  // accounts later.
  if (!account && !loading && accounts.length === 0) setAccount({ accountReference });
  // Comes before the check of `loading`, because a later refetch would otherwise unmount the
  // checkout, and mounting it again would call `pay` a second time.
  if (account) return <PayFrom account={account} {...payment} />;
  if (loading) return <LoadingOverlayBranded />;
  return (
    <BankAccountsList
      accounts={accounts}
      onContinue={(paymentMethodToken) => setAccount({ accountReference, paymentMethodToken })}
    />
  );
}

function PayFrom({ account, page, hasFailed, pay, abort }: Payment & { account: PayerAccount }) {
  const start = useEffectEvent(() => pay(account));
  // Calls `pay` once on mount. The effect event reads the current `pay` and `account`, so the
  // empty dependency list is enough and a new render starts no second payment.
  useEffect(() => void start(), []);
  // An address wins over `hasFailed`, so an open checkout isn't replaced by the error screen.
  if (page) return <Checkout address={page} onAbort={abort} />;
  if (!hasFailed) return <LoadingOverlayBranded testID={TEST.LOADING} />;
  return (
    <ErrorScreen
      testID={TEST.ERROR}
      description="Sorry, we’re having some technical issues. Please try again."
      onRetry={() => pay(account)}
    />
  );
}
