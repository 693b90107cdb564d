import { convertPenceToPounds, formatPenceToPounds } from '@/components/formatters';
import { LoadingOverlayBranded } from '@/components/loading';
import { Alert, Button, Typography } from '@/design-system/first';
import { getAmountProblem } from '../amount/amountProblem';
import { FinanceIncrementInput } from '../amount/FinanceIncrementInput';
import { FinanceInput } from '../amount/FinanceInput';
import { InputProblem } from '../amount/InputProblem';
import { ActionPage } from '../components/ActionPage';
import { useWithdrawal, type WithdrawalWallet } from './useWithdrawal';

export const SelectAmountTest = {
  Screen: 'select-amount-screen',
  Input: 'select-amount',
  Error: 'select-amount-error',
  Submit: 'select-amount-submit',
};
export const WithdrawFormInputTest = { input: 'withdrawFormInput' };

/** How much is to go back to the customer. */
export function WithdrawalAmount({ wallet }: { wallet: WithdrawalWallet }) {
  const { isTyped, amount, setAmount, range, isValid, asked, goOn, isComputing } = useWithdrawal(wallet);
  const balance = wallet.balance.available;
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
            testID={WithdrawFormInputTest.input}
            label="Amount"
            placeholder="0.00"
            inputPrefix="£"
            autoFocus
            onChange={setAmount}
            description={
              amount
                ? `Your balance will be ${formatPenceToPounds(isValid ? balance - asked : balance)}`
                : `Your current balance is ${formatPenceToPounds(balance)}.`
            }
            errorMessage={getAmountProblem(amount, range, 'withdrawal')}
          />
        ) : (
          <>
            <Typography variant="bodyHighlight" textAlign="center">
              Choose amount
            </Typography>
            <FinanceIncrementInput
              testID={SelectAmountTest.Input}
              increment={10}
              inputPrefix="£"
              minAmount={convertPenceToPounds(range.min)}
              maxAmount={convertPenceToPounds(range.max)}
              maxLength={8}
              disabled={isComputing}
              value={amount}
              onChange={setAmount}
            />
            <InputProblem testID={SelectAmountTest.Error}>
              {!isValid &&
                `Please enter an amount between ${formatPenceToPounds(range.min)} and ${formatPenceToPounds(range.max)}`}
            </InputProblem>
          </>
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
