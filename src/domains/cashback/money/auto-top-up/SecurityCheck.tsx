/*
 * Prepares the customer for the card check by explaining the small test charge. Nothing is charged
 * or checked here: the button only calls `onContinue`, and the caller decides which step follows.
 * The sum in the notice is fixed text, so it has to be changed by hand if the charge itself ever
 * changes.
 */
import { FirstMoment } from '@/components/display';
import { Alert, Button, Typography } from '@/design-system/first';
import { SecurityIllustration } from '@/design-system/illustrations';
import { ActionPage } from '../components/ActionPage';
import { Outcome } from '../components/Outcome';

export const TEST = { SCREEN: 'security-check', SUBMIT: 'security-check-submit' };

/** Explains the test charge before the bank checks the card. */
export const SecurityCheck = ({ onContinue }: { onContinue: () => void }) => (
  <ActionPage
    testID={TEST.SCREEN}
    actions={
      <>
        <Button testID={TEST.SUBMIT} onPress={onContinue}>
          Continue
        </Button>
        <FirstMoment />
      </>
    }
  >
    <Outcome picture={<SecurityIllustration />} title="Security check">
      <Typography textAlign="center">
        To create this auto top-up, we need to check the chosen payment card belongs to you.
      </Typography>
    </Outcome>
    <Alert>
      <Typography textAlign="center">
        For security, we&apos;ll attempt to charge £0.01 to your payment card. This will be voided immediately
        after the security check. No money will leave your account.
      </Typography>
    </Alert>
  </ActionPage>
);
