/*
 * Offers the amount of a top-up as a typed field with quick choices. useTopUpAmount holds the
 * amount and decides whether Continue is enabled, and FinanceInput reports changes back through
 * setAmount.
 */
import { Button } from '@/design-system/first';
import { FinanceInput } from '../amount/FinanceInput';
import { ActionPage } from '../components/ActionPage';
import { TEST } from './TopUpForm';
import { useQuickAmounts } from './useQuickAmounts';
import { useTopUpAmount, type TopUpWalletRecord } from './useTopUpWallet';

/**
 * Only the input has an id of its own; the screen and the button share theirs with TopUpForm.
 */
export const TopUpFormInputTest = { input: 'topUpFormInput' };

/** The amount of a top-up, which can be typed or chosen with one press. */
export function TopUpFormInput({ wallet }: { wallet: TopUpWalletRecord }) {
  const { amount, setAmount, range, isValid, balance, balanceAfter, goOn } = useTopUpAmount(wallet, false);
  // trackQuickAmount is given to the input as the handler for a pressed option, next to setAmount
  // as the handler for changes.
  const { quickAmounts, trackQuickAmount } = useQuickAmounts(wallet.id);
  return (
    <ActionPage
      testID={TEST.SCREEN}
      actions={
        <Button testID={TEST.SUBMIT} disabled={!isValid} onPress={goOn}>
          Continue
        </Button>
      }
    >
      <FinanceInput
        testID={TopUpFormInputTest.input}
        amount={amount}
        range={range}
        balance={balance}
        balanceAfter={balanceAfter}
        onChange={setAmount}
        options={quickAmounts}
        onPressOption={trackQuickAmount}
      />
    </ActionPage>
  );
}
