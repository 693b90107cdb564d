import { convertPenceToPounds, formatPenceToPounds } from '@/components/formatters';
import { Button, Typography } from '@/design-system/first';
import { CBCIDVerification } from '../../onboarding/identity/CBCIDVerification';
import { FinanceIncrementInput } from '../amount/FinanceIncrementInput';
import { InputProblem } from '../amount/InputProblem';
import { ActionPage } from '../components/ActionPage';
import { useTopUpAmount, type TopUpWalletRecord } from './useTopUpWallet';

export const TEST = {
  SCREEN: 'top-up-amount-screen',
  SUBMIT: 'top-up-amount-submit',
  AMOUNT: 'top-up-amount',
};

/** An amount with buttons for more and less. */
export function TopUpForm({ wallet }: { wallet: TopUpWalletRecord }) {
  const { amount, setAmount, range, isValid, balanceAfter, goOn } = useTopUpAmount(wallet, true);
  return (
    <ActionPage
      testID={TEST.SCREEN}
      actions={
        <Button testID={TEST.SUBMIT} disabled={!isValid} onPress={goOn}>
          Continue
        </Button>
      }
    >
      <Typography textAlign="center">
        Balance:{' '}
        <Typography variant="bodyHighlight">{formatPenceToPounds(wallet.balance.available)}</Typography>
      </Typography>
      <CBCIDVerification />
      <Typography variant="bodyHighlight" textAlign="center">
        Choose amount
      </Typography>
      <FinanceIncrementInput
        testID={TEST.AMOUNT}
        increment={10}
        inputPrefix="£"
        minAmount={convertPenceToPounds(range.min)}
        maxAmount={convertPenceToPounds(range.max)}
        maxLength={8}
        value={amount}
        onChange={setAmount}
      />
      <InputProblem>
        {!isValid &&
          `Please enter an amount between ${formatPenceToPounds(range.min)} and ${formatPenceToPounds(range.max)}`}
      </InputProblem>
      <Typography textAlign="center">
        Your balance will be{' '}
        <Typography variant="bodyHighlight">{formatPenceToPounds(balanceAfter)}</Typography>
      </Typography>
    </ActionPage>
  );
}
