/*
 * Decides what the customer sees when the activity opens: a loader until the start data is known,
 * then the activation or a page with nothing to do. Both the back button and that page's button
 * return to Google Wallet.
 */
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { useAndroidBackButton } from '@/components/hooks';
import { PageLoader } from '@/components/loading';
import { MessageScreen } from '@/components/message-screen';
import { Button } from '@/design-system/first';
import { EmptyIllustration } from '@/design-system/illustrations';
import { AddToGoogleWallet } from './AddToGoogleWallet';
import { sendUserToGoogleWallet, useGoogleWalletActivity } from './useGoogleWalletActivity';

/** The root that Google Wallet starts to activate a card. If something else has started it, it says so. */
export function ActivityGate() {
  const { loading, isActivation, googleWalletToken } = useGoogleWalletActivity();
  const isOffered = useBooleanFlagValue(FeatureId.CASHBACK_GOOGLE_WALLET, false);
  // Returning true marks the press as handled, so React Native doesn't also run its default back
  // action.
  useAndroidBackButton(() => {
    sendUserToGoogleWallet();
    return true;
  });
  if (loading) return <PageLoader title="Loading..." />;
  // With the flag off, even a genuine activation request ends on the empty page.
  return isActivation && isOffered ? <AddToGoogleWallet token={googleWalletToken} /> : <NoAction />;
}

const SIZES = { 0: { width: 134, height: 100 }, 641: { width: 200, height: 150 } };

const NoAction = () => (
  <MessageScreen picture={EmptyIllustration} sizes={SIZES} title="Nothing to see here" text="">
    <Button onPress={sendUserToGoogleWallet}>Back to Google Wallet</Button>
  </MessageScreen>
);
