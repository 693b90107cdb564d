/*
 * Shows a reassuring message with a single button, and leaves both the wording and the way out to
 * its caller.
 */
import { MessageScreen } from '@/components/message-screen';
import { Button } from '@/design-system/first';
import { RelaxIllustration } from '@/design-system/illustrations';

export const NotRequiredTest = {
  screen: 'TRANSACTION_CHALLENGE_NOT_REQUIRED',
  button: 'TRANSACTION_CHALLENGE_NOT_REQUIRED_BUTTON',
};

const SIZES = { 0: { width: 135, height: 100 }, 641: { width: 209, height: 155 } };

/**
 * Applies if the caller passes no text or undefined. An empty string would replace it and leave
 * the message without an explanation.
 */
const TEXT = 'This transaction has either already been approved or no longer requires approval.';

/** Shown when a payment was settled elsewhere, or when its time is up. */
export const NotRequired = ({ text = TEXT, onGoBack }: { text?: string; onGoBack: () => void }) => (
  <MessageScreen
    testID={NotRequiredTest.screen}
    picture={RelaxIllustration}
    sizes={SIZES}
    title="Relax..."
    text={text}
  >
    <Button testID={NotRequiredTest.button} onPress={onGoBack}>
      View transactions
    </Button>
  </MessageScreen>
);
