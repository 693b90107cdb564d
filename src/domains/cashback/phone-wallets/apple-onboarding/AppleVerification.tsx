/*
 * Shows the cards that wait in Apple Wallet for verification and sends the customer on with the
 * chosen one. The outer component reads the route's parameters and falls back to the redirect if
 * there is nothing to show, so the inner screen can rely on a filled list. On opening, the screen
 * adds the passes to the remembered ones. Its button passes the serial number of the selected pass
 * to the activation route, and closing leads to the wallet's details.
 */
import { useEffect, useState } from 'react';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { deviceInfo } from '@/core/platform/device';
import { appleWallet } from '@/core/platform/phone-wallets';
import { Badge, Button, Typography } from '@/design-system/first';
import { CashbackSplashModals, useRegisterSplashModal } from '../../shared/prompts';
import { WalletRoutes } from '../../wallet/routeNames';
import { useSetCashbackAppleWalletVerification } from '../phoneWalletPreferences';
import { PhoneWalletsRoutes } from '../routeNames';
import type { PaymentPass } from '../types';
import { WalletIntroduction } from '../WalletIntroduction';
import { ApplePayLogos } from './ApplePayLogos';
import { CardChoice } from './CardChoice';
import { ToWallet } from './ToWallet';

export const AppleVerificationScreenTest = {
  Screen: 'apple-verification-screen',
  Close: 'apple-verification-close',
  PaymentPass: 'apple-verification-payment-pass',
  Verify: 'apple-verification-verify',
};
const Test = AppleVerificationScreenTest;

/** Reminds the customer of cards in Apple Wallet that still have to be verified. */
export function AppleVerification() {
  const { paymentPasses, walletId } = useRouteParams(PhoneWalletsRoutes.AddToAppleVerification);
  // Missing and empty lists both count as nothing to offer, since undefined and a length of 0 are
  // falsy.
  const isOffered = paymentPasses?.length && appleWallet.isAppleWalletLibraryAvailable();
  return isOffered ? (
    <AppleVerificationScreen paymentPasses={paymentPasses} walletId={walletId} />
  ) : (
    <ToWallet walletId={walletId} />
  );
}

const Device = ({ remote }: Pick<PaymentPass, 'remote'>) =>
  remote ? (
    <Badge color="gold">Apple Watch</Badge>
  ) : (
    <Badge color="cyan">{deviceInfo.systemName === 'iPadOS' ? 'iPad' : 'iPhone'}</Badge>
  );

function AppleVerificationScreen({
  paymentPasses,
  walletId,
}: {
  paymentPasses: PaymentPass[];
  walletId: string;
}) {
  const { navigate } = useNavigation();
  // The first pass is preselected, so the button has a serial number from the start. The assertion
  // holds because AppleVerification renders this screen only with at least one pass.
  const [selected, setSelected] = useState(paymentPasses[0]!.key);
  useRegisterSplashModal(CashbackSplashModals.AddToAppleVerification);

  // The Set merges the keys without duplicates and keeps the earlier ones: known P-1 with the
  // passes P-1 and P-2 gives P-1, P-2. Replacing the list instead would bring back reminders for
  // passes of other wallets.
  const remember = useSetCashbackAppleWalletVerification();
  // Remembers the cards, so that the app reminds the customer of each card once.
  useEffect(
    () => remember((known) => [...new Set([...known, ...paymentPasses.map(({ key }) => key)])]),
    [remember, paymentPasses],
  );

  return (
    <WalletIntroduction
      testIDs={{ screen: Test.Screen, close: Test.Close }}
      onClose={() => navigate(WalletRoutes.WalletDetails, { walletId })}
      action={
        <Button
          testID={Test.Verify}
          onPress={() => navigate(PhoneWalletsRoutes.AddToAppleWallet, { serialNumber: selected })}
        >
          Verify card
        </Button>
      }
    >
      <ApplePayLogos />
      <Typography variant="h4" role="heading" textAlign="center">
        Finish adding your card
      </Typography>
      <Typography textAlign="center">
        {paymentPasses.length > 1
          ? 'These cards need to be verified before they can be used in Apple Wallet.'
          : 'This card needs to be verified before it can be used in Apple Wallet.'}
      </Typography>
      <CardChoice
        testID={Test.PaymentPass}
        choices={paymentPasses.map(({ key, card, remote }) => ({
          key,
          card,
          badge: <Device remote={remote} />,
        }))}
        selected={selected}
        onSelect={setSelected}
      />
    </WalletIntroduction>
  );
}
