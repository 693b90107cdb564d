import { MessageScreen } from '@/components/message-screen';
import { Button } from '@/design-system/first';
import { RelaxIllustration } from '@/design-system/illustrations';

export const NotRequiredTest = {
  screen: 'TRANSACTION_CHALLENGE_NOT_REQUIRED',
  button: 'TRANSACTION_CHALLENGE_NOT_REQUIRED_BUTTON',
};

const SIZES = { 0: { width: 135, height: 100 }, 641: { width: 209, height: 155 } };

type Props = {
  /** The customer has just decided, but the payment may have been settled before. */
  isDecided?: boolean;
  onGoBack: () => void;
};

/** Shown when a payment was settled elsewhere, or when its time is up. */
export const NotRequired = ({ isDecided = false, onGoBack }: Props) => (
  <MessageScreen
    testID={NotRequiredTest.screen}
    picture={RelaxIllustration}
    sizes={SIZES}
    title="Relax..."
    text={
      isDecided
        ? 'This payment is settled and needs nothing more from you. Your transactions show whether it was made.'
        : 'This transaction has either already been approved or no longer requires approval.'
    }
  >
    <Button testID={NotRequiredTest.button} onPress={onGoBack}>
      View transactions
    </Button>
  </MessageScreen>
);
