/*
 * Shows that the card was not added, with a warning and two ways on: contact or finish. Both
 * callbacks belong to the caller, but opening the contact address happens here.
 */
import { openAddress } from '@/core/navigation';
import { MessageScreen } from '@/components/message-screen';
import { Alert, Button, Typography } from '@/design-system/first';
import { NoPayByPhoneIllustration } from '@/design-system/illustrations';
import { CONTACT_URL } from '../../shared/constants';

const SIZES = { 0: { width: 112, height: 100 }, 641: { width: 168, height: 150 } };

type Props = {
  title: string;
  text: string;
  onContact?: () => void;
  onFinish: () => void;
  testIDs: { screen: string; contact: string; finish: string };
};

/** Shown when the customer has cancelled. It offers a call, since somebody else may have tried to add the card. */
export function CardNotAdded({ title, text, onContact, onFinish, testIDs }: Props) {
  // The optional callback comes first, so a caller can record the press before the app may lose
  // focus to the opened address. The promise is not awaited, and the view stays as it is, so the
  // customer can still finish afterwards.
  const call = () => {
    onContact?.();
    void openAddress(CONTACT_URL);
  };
  return (
    <MessageScreen
      testID={testIDs.screen}
      picture={NoPayByPhoneIllustration}
      sizes={SIZES}
      title={title}
      text={
        <>
          <Typography textAlign="center" gutterBottom>
            {text}
          </Typography>
          <Alert variant="warning" icon>
            If you think your card has been compromised, please call us.
          </Alert>
        </>
      }
    >
      <Button testID={testIDs.contact} onPress={call}>
        Call us
      </Button>
      <Button testID={testIDs.finish} mode="outlined" onPress={onFinish}>
        Finish
      </Button>
    </MessageScreen>
  );
}
