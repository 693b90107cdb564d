import { formatPenceToPounds } from '@/components/formatters';
import { Button } from '@/design-system/first';
import { getAmountProblem } from '../amount/amountProblem';
import { FinanceInput } from '../amount/FinanceInput';
import { ActionPage } from '../components/ActionPage';
import { TEST } from './TopUpForm';
import { useQuickAmounts } from './useQuickAmounts';
import { useTopUpAmount, type TopUpWalletRecord } from './useTopUpWallet';

export const TopUpFormInputTest = { input: 'topUpFormInput' };

/** An amount that is typed, or chosen with one press. */
export function TopUpFormInput({ wallet }: { wallet: TopUpWalletRecord }) {
  const { amount, setAmount, range, isValid, balanceAfter, goOn } = useTopUpAmount(wallet, false);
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
        label="Amount"
        placeholder="0.00"
        inputPrefix="£"
        autoFocus
        onChange={setAmount}
        description={
          amount
            ? `Your balance will be ${formatPenceToPounds(balanceAfter)}`
            : `Your current balance is ${formatPenceToPounds(wallet.balance.available)}.`
        }
        errorMessage={getAmountProblem(amount, range)}
        options={quickAmounts}
        onPressOption={trackQuickAmount}
      />
    </ActionPage>
  );
}
