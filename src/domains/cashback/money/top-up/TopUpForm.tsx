/*
 * Lets the customer step the amount of a top-up up or down and see the balance that would result.
 * The amount, its range, its validity and the move to the next screen all come from
 * useTopUpAmount, so this component only connects them to the stepper and the button.
 */
import { formatPenceToPounds } from '@/components/formatters';
import { Button, Typography } from '@/design-system/first';
import { CBCIDVerification } from '../../onboarding';
import { RangeStepper } from '../amount/RangeStepper';
import { ActionPage } from '../components/ActionPage';
import { useTopUpAmount, type TopUpWalletRecord } from './useTopUpWallet';

/**
 * TopUpFormInput uses SCREEN and SUBMIT too, so a change here affects the tests of both forms.
 */
export const TEST = {
  SCREEN: 'top-up-amount-screen',
  SUBMIT: 'top-up-amount-submit',
  AMOUNT: 'top-up-amount',
};

/** The amount of a top-up, with buttons to lower and raise it. */
export function TopUpForm({ wallet }: { wallet: TopUpWalletRecord }) {
  // The flag is true here and false in TopUpFormInput; it is the only difference between the two
  // calls.
  const { amount, setAmount, range, isValid, balance, balanceAfter, goOn } = useTopUpAmount(wallet, true);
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
        Balance: <Typography variant="bodyHighlight">{formatPenceToPounds(balance)}</Typography>
      </Typography>
      <CBCIDVerification />
      <RangeStepper
        testID={TEST.AMOUNT}
        amount={amount}
        range={range}
        isValid={isValid}
        onChange={setAmount}
      />
      <Typography textAlign="center">
        Your balance will be{' '}
        <Typography variant="bodyHighlight">{formatPenceToPounds(balanceAfter)}</Typography>
      </Typography>
    </ActionPage>
  );
}
