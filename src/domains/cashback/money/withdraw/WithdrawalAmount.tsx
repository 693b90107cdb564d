/*
 * Lays out the amount step of a withdrawal: an input, a hint on timing and the button that goes
 * on. The amount, its rules and the request behind the button live in `useWithdrawal`. While that
 * request runs, the button is disabled and an overlay appears.
 */
import { LoadingOverlayBranded } from '@/components/loading';
import { Alert, Button } from '@/design-system/first';
import { FinanceInput } from '../amount/FinanceInput';
import { RangeStepper } from '../amount/RangeStepper';
import { ActionPage } from '../components/ActionPage';
import { useWithdrawal, type WithdrawalWallet } from './useWithdrawal';

export const SelectAmountTest = {
  Screen: 'select-amount-screen',
  Input: 'select-amount',
  Submit: 'select-amount-submit',
};
export const WithdrawFormInputTest = { input: 'withdrawFormInput' };

/** The form for the amount of a withdrawal. */
export function WithdrawalAmount({ wallet }: { wallet: WithdrawalWallet }) {
  // `isTyped` comes from a flag, not from what the customer does. It decides between the text
  // field and the stepper, and also whether the amount starts empty or preset.
  const { isTyped, amount, setAmount, range, isValid, balance, balanceAfter, goOn, isComputing } =
    useWithdrawal(wallet);
  // Either input edits the same text in pounds within the same range in pence, so the rest of the
  // form needn't know which one is shown.
  const shared = { amount, range, onChange: setAmount };
  return (
    <>
      <ActionPage
        testID={SelectAmountTest.Screen}
        actions={
          <Button testID={SelectAmountTest.Submit} disabled={!isValid || isComputing} onPress={goOn}>
            {isComputing ? 'Calculating withdrawal...' : 'Continue'}
          </Button>
        }
      >
        {isTyped ? (
          <FinanceInput
            {...shared}
            testID={WithdrawFormInputTest.input}
            balance={balance}
            balanceAfter={balanceAfter}
            name="withdrawal"
          />
        ) : (
          <RangeStepper
            {...shared}
            testID={SelectAmountTest.Input}
            isValid={isValid}
            disabled={isComputing}
          />
        )}
        <Alert icon>
          {isTyped
            ? 'Please allow 2-3 days for the funds to appear in your account.'
            : 'Withdrawals reverse your most recent top-ups to the payment card used.\nPlease allow 2-3 working days for the funds to appear in your account.'}
        </Alert>
      </ActionPage>
      {isComputing && <LoadingOverlayBranded />}
    </>
  );
}
