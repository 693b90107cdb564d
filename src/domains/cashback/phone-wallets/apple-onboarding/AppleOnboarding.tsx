/*
 * Offers the customer's cards for Apple Wallet, or hands over to ToWallet when there is nothing to
 * offer. The outer component decides from the route's parameters and the availability of the
 * wallet library. The inner one holds the selection and passes the chosen card to the handler from
 * useAppleOnboarding.
 */
import { useState } from 'react';
import { useRouteParams } from '@/core/navigation';
import { appleWallet } from '@/core/platform/phone-wallets';
import { Typography } from '@/design-system/first';
import { AddToAppleWalletButton } from '../apple/AddToAppleWalletButton';
import { PhoneWalletsRoutes } from '../routeNames';
import type { PhoneWalletCard } from '../types';
import { WalletIntroduction } from '../WalletIntroduction';
import { ApplePayLogos } from './ApplePayLogos';
import { CardChoice } from './CardChoice';
import { ToWallet } from './ToWallet';
import { useAppleOnboarding } from './useAppleOnboarding';

export const TEST = {
  SCREEN: 'apple-onboarding-screen',
  CLOSE: 'apple-onboarding-close-button',
  CARD: 'apple-onboarding-card',
  ADD: 'apple-onboarding-add',
};

/** Offers to add a card to Apple Wallet. */
export function AppleOnboarding() {
  const { cards, walletId } = useRouteParams(PhoneWalletsRoutes.AddToAppleOnboarding);
  // May be undefined, 0 or false as well as true, so use it only as a condition and don't render
  // it.
  const isOffered = cards?.length && appleWallet.isAppleWalletLibraryAvailable();
  return isOffered ? (
    <AppleOnboardingScreen cards={cards} walletId={walletId} />
  ) : (
    <ToWallet walletId={walletId} />
  );
}

/**
 * A component of its own, so that its hooks run only when there is an offer. It needs at least one
 * card, which the length check above ensures for cards[0].
 */
function AppleOnboardingScreen({ cards, walletId }: { cards: PhoneWalletCard[]; walletId: string }) {
  const { loading, handleClose, handleAddToAppleWallet } = useAppleOnboarding(walletId);
  // Starts with the first card and keeps only the ID. If that ID is no longer among the cards,
  // find gives undefined and a press on the add button does nothing.
  const [selected, setSelected] = useState(cards[0]!.id);
  const card = cards.find(({ id }) => id === selected);
  return (
    <WalletIntroduction
      testIDs={{ screen: TEST.SCREEN, close: TEST.CLOSE }}
      onClose={handleClose}
      action={
        <AddToAppleWalletButton
          testID={TEST.ADD}
          align="center"
          height={48}
          loading={loading}
          onPress={() => card && handleAddToAppleWallet(card)}
        />
      }
    >
      <ApplePayLogos />
      <Typography variant="h4" role="heading" textAlign="center">
        Paying is easy with Apple Pay
      </Typography>
      <Typography textAlign="center">
        {cards.length > 1 ? 'Choose a card to add to your Apple Wallet.' : 'Add your card today.'}
      </Typography>
      <CardChoice
        testID={TEST.CARD}
        choices={cards.map((one) => ({ key: one.id, card: one }))}
        selected={selected}
        onSelect={setSelected}
      />
    </WalletIntroduction>
  );
}
