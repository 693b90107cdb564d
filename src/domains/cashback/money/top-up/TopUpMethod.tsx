/*
 * Lets the customer choose how to pay for a top-up and then opens the matching screen. The
 * selected method is the only state: it drives the radio group, the look of both cards and what
 * Continue does. The wallet and the amount come from the route and are passed on unchanged in
 * either case.
 */
import { useState } from 'react';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { BulletPoint } from '@/components/bullets';
import { NavigationContainer } from '@/components/navigation-container';
import { usePayButton } from '@/components/payments';
import { Button, RadioGroup } from '@/design-system/second';
import { ActionPage } from '../components/ActionPage';
import { MoneyRoutes } from '../routeNames';
import { topUps } from '../walletPayments';
import { BankMarks } from './BankMarks';
import { TopUpMethodCard } from './TopUpMethodCard';

export const TEST = {
  BANK: 'top-up-method-bank',
  CARD: 'top-up-method-card',
  SUBMIT: 'top-up-method-submit',
};

/**
 * Used as the radio value and in the comparison below, so the state, the group and the cards must
 * share these constants.
 */
const BANK_TRANSFER = 'BANK_TRANSFER';
const DEBIT_CARD = 'DEBIT_CARD';

/** The choice between bank transfer and debit card. */
export function TopUpMethod() {
  const { walletId, amount } = useRouteParams(MoneyRoutes.TopUpMethod);
  const { navigate } = useNavigation();
  // Bank transfer is selected from the start, so Continue works without a choice.
  const [method, setMethod] = useState(BANK_TRANSFER);
  // The bank route is opened through usePayButton, which gets the navigation as a callback,
  // whereas the card route is opened directly.
  const [payByBank] = usePayButton(topUps, walletId, () =>
    navigate(MoneyRoutes.TopUpOpenBanking, { walletId, amount }),
  );
  // Any value other than DEBIT_CARD leads to the bank transfer.
  const isCard = method === DEBIT_CARD;
  const payByCard = () => navigate(MoneyRoutes.TopUpDebitCard, { walletId, amount });
  return (
    <NavigationContainer title="Top-up method" scrollable={false}>
      <ActionPage
        actions={
          <Button testID={TEST.SUBMIT} onPress={isCard ? payByCard : payByBank}>
            Continue
          </Button>
        }
      >
        <RadioGroup value={method} onChange={setMethod} gap="$4">
          <TopUpMethodCard
            testID={TEST.BANK}
            title="Instant bank transfer"
            badgeTitle="Recommended"
            value={BANK_TRANSFER}
            currentValue={method}
          >
            <BulletPoint text="Unlimited free top-ups" />
            <BulletPoint text="Instant withdrawals" />
            <BulletPoint text="Extra layer of security" />
            <BankMarks />
          </TopUpMethodCard>
          <TopUpMethodCard testID={TEST.CARD} title="Debit card" value={DEBIT_CARD} currentValue={method}>
            <BulletPoint text="5 free top-ups per month" />
            <BulletPoint text="£0.35 per additional top-up" />
          </TopUpMethodCard>
        </RadioGroup>
      </ActionPage>
    </NavigationContainer>
  );
}
