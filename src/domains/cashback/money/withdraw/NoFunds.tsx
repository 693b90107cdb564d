/*
 * Explains to a customer whose balance is too low why no withdrawal is possible, and leads back.
 */
import { formatPenceToPounds } from '@/components/formatters';
import { useGoBack } from '@/components/hooks';
import { Button, Typography } from '@/design-system/first';
import { EmptyIllustration } from '@/design-system/illustrations';
import { ActionPage } from '../components/ActionPage';
import { Outcome } from '../components/Outcome';
import { MIN_AMOUNT } from './withdrawalRules';

export const NoFundsTest = { Screen: 'NO_FUNDS_SCREEN' };

/**
 * Takes the balance in pence and doesn't compare it itself. `WithdrawFunds` shows this below
 * `MIN_AMOUNT`, the constant that the text also quotes, so the rule and the message change
 * together.
 */
export function NoFunds({ balance }: { balance: number }) {
  const { handleGoBack } = useGoBack();
  return (
    <ActionPage testID={NoFundsTest.Screen} actions={<Button onPress={handleGoBack}>Okay</Button>}>
      <Outcome picture={<EmptyIllustration />} title="Minimum balance required">
        <Typography textAlign="center">
          {`The minimum withdrawal amount is ${formatPenceToPounds(MIN_AMOUNT)}. Your balance is currently ${formatPenceToPounds(balance)}.`}
        </Typography>
      </Outcome>
    </ActionPage>
  );
}
