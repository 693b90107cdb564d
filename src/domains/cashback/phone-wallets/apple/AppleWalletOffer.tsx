/*
 * Presents Apple Pay as an offer with one action that depends on the card's status. If the
 * cardholder's mobile number is missing, the text asks for it and the button leads to the
 * cardholder's details; otherwise Apple's button adds the card. The work itself is left to the
 * callbacks.
 */
import { Button, makeStyles } from '@/design-system/first';
import { WalletOffer } from '../WalletOffer';
import { AddToAppleWalletButton } from './AddToAppleWalletButton';
import { AppleWalletStatus } from './appleWalletStatus';

type Props = {
  status?: AppleWalletStatus;
  isAdding: boolean;
  onAdd: () => void;
  onUpdateCardHolder: () => void;
  /** Shows a close button in the corner. It is called with `true`, the new state. */
  onDismiss?: (isDismissed: true) => void;
  testID?: string;
};

/** The row of the cards screen for Apple Wallet. */
export function AppleWalletOffer({ status, isAdding, onAdd, onUpdateCardHolder, onDismiss, testID }: Props) {
  const styles = useStyles();
  // Any other status, even undefined or added, gets the add button. Whether the row should appear
  // at all is therefore for the parent to decide.
  const isMobileNeeded = status === AppleWalletStatus.mobileNeeded;
  return (
    <WalletOffer
      title="Apple Pay"
      subtitle={
        isMobileNeeded
          ? "To use Apple Pay, first add the cardholder's mobile number."
          : 'With Apple Pay, you can pay quickly and easily with your Cashback Card right from your phone or watch.'
      }
      testIDs={{ container: testID }}
      onDismiss={onDismiss && (() => onDismiss(true))}
    >
      {isMobileNeeded ? (
        <Button size="small" mode="outlined" style={styles.button} onPress={onUpdateCardHolder}>
          Update cardholder details
        </Button>
      ) : (
        <AddToAppleWalletButton style={styles.button} loading={isAdding} onPress={onAdd} />
      )}
    </WalletOffer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ button: { marginTop: spacing(2) } }));
