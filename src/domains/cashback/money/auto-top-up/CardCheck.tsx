import { useAction } from '@/components/actions';
import { NavigationContainer } from '@/components/navigation-container';
import { useBankPage, type PaymentCard } from '@/components/payments';
import { ThreeDSecure2 } from '../three-d-secure/ThreeDSecure2';
import { cardVerification } from './cardVerification';

const STOP_CHECK: Parameters<typeof useBankPage>[2] = [
  'Stop the security check?',
  'Your auto top up won’t be set up.',
  'Stop',
  'Carry on',
];

type Props = {
  title: string;
  walletId: string;
  card: PaymentCard;
  backToForm: () => void;
  /** Gets the token with which the card pays from now on. */
  onChecked: (token: string) => void;
  onCheckFailed: (error: unknown) => void;
};

/**
 * The bank's check that the card is the customer's. If the customer stops it, no top-up is created, even if the bank
 * approves the card meanwhile.
 */
export function CardCheck({ title, walletId, card, backToForm, onChecked, onCheckFailed }: Props) {
  const bank = useBankPage(cardVerification, walletId, STOP_CHECK);
  useAction(cardVerification, walletId, {
    onEnd(outcome) {
      if (outcome.status === 'done') onChecked(outcome.result);
      else if (outcome.status === 'unsent') backToForm();
      else onCheckFailed(outcome.error);
    },
  });
  const stop = () => {
    cardVerification.abandon(walletId);
    backToForm();
  };
  return (
    <NavigationContainer title={title} scrollable={false} onGoBack={() => bank.goBack(stop)}>
      <ThreeDSecure2
        bank={bank}
        onStart={(browser) => bank.run({ walletId, card, browser })}
        onMissing={onCheckFailed}
      />
    </NavigationContainer>
  );
}
