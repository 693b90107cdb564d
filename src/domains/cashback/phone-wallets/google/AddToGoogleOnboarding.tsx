/*
 * Introduces Google Pay and offers the action that fits what is known. `useGoogleOnboarding`
 * supplies the state and the handlers: with a card, the Google button adds it, and without one, a
 * plain button leads to the list of cards. If the feature's flag is off, neither button appears,
 * and only the introduction and the way to close it remain.
 */
import { View } from 'react-native';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { Button, Typography } from '@/design-system/first';
import { GooglePayLogo } from '@/design-system/illustrations';
import { WalletIntroduction } from '../WalletIntroduction';
import { AddToGoogleWalletButton } from './AddToGoogleWalletButton';
import { useGoogleOnboarding } from './useGoogleOnboarding';

export const TEST = {
  SCREEN: 'cashback-google-pay-onboarding-screen',
  CLOSE: 'cashback-google-pay-onboarding-close',
  ADD: 'cashback-google-pay-onboarding-add',
};

/** Offers to add the card to Google Wallet. */
export function AddToGoogleOnboarding() {
  const { hasCard, isAdding, add, showCards, close } = useGoogleOnboarding();
  // Matters only for the plain button, since `AddToGoogleWalletButton` checks the same flag
  // itself. It is read on each render because a hook can't depend on `hasCard`.
  const isOffered = useBooleanFlagValue(FeatureId.CASHBACK_GOOGLE_WALLET, false);
  return (
    <WalletIntroduction
      testIDs={{ screen: TEST.SCREEN, close: TEST.CLOSE }}
      onClose={close}
      action={
        hasCard ? (
          <AddToGoogleWalletButton testID={TEST.ADD} loading={isAdding} onPress={add} />
        ) : (
          // A link names no card. The screen with the cards adds the one that the customer chooses.
          isOffered && <Button onPress={showCards}>Choose a card</Button>
        )
      }
    >
      <View accessible role="heading" aria-label="Google Pay" style={{ alignItems: 'center' }}>
        <GooglePayLogo />
      </View>
      <Typography textAlign="center">
        Go ahead, leave your wallet at home. With Google Pay, you can pay with your Cashback Card right from
        your phone or smart watch.
      </Typography>
    </WalletIntroduction>
  );
}
