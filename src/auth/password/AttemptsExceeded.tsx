/*
 * Shows the message for a customer who has used up the password attempts; its button only calls
 * onClose, so the parent decides what follows.
 */
import { MessageScreen } from '@/components/message-screen';
import { Button } from '@/design-system/first';
import { LockedOutIllustration } from '@/design-system/illustrations';

export const AttemptsExceededTest = {
  screen: 'attempts-exceeded-screen',
  submit: 'attempts-exceeded-submit',
};

/**
 * Created outside the component, so that each render passes the same object.
 */
const SIZES = { 0: { width: 173, height: 156 } };

export const AttemptsExceeded = ({ onClose }: { onClose: () => void }) => (
  <MessageScreen
    testID={AttemptsExceededTest.screen}
    picture={LockedOutIllustration}
    sizes={SIZES}
    title="Password attempts exceeded"
    text="You've tried the wrong password too many times. Please try again later."
    isAlert
  >
    <Button testID={AttemptsExceededTest.submit} onPress={onClose}>
      OK
    </Button>
  </MessageScreen>
);
