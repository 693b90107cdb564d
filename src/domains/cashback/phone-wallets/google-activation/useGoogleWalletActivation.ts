/*
 * Carries out Google Wallet's request to activate a card that it already holds. `findRequest` goes
 * from the token to the card and then to the card's state in Google Wallet, and only a card that
 * still needs verification yields a request with an `activate` function. `useWalletRequest` gets
 * that function and the request's status, and the hook adds tracking to its `accept` and `cancel`.
 * Lookups that find nothing throw, each with its own message, which tells in a crash report how
 * far the request came.
 */
import { client } from '@/core/graphql/client';
import { googleWallet } from '@/core/platform/phone-wallets';
import { biometricsPrompt } from '@/auth/lock/devicePrompt';
import { InfoAlert } from '@/components/dialogs';
import { Status, useWalletRequest, type Request } from '../activation/useWalletRequest';
import {
  useTrackCashbackGoogleWalletVerificationCancelButtonClicked,
  useTrackCashbackGoogleWalletVerificationConfirmAddButtonClicked,
} from '../analytics';
import { withCardData } from '../cardData';
import { needsVerification } from '../google/tokenStatus';
import type { PhoneWalletCard } from '../types';
import { CbcCardByIssuerTokenIdForDigitalProviderDocument } from './googleActivation.generated';
import { decodeTokenData } from './decodeTokenData';

const noSecret = { withoutSecret: 'Could not generate card secret for card' };

/** Fetches the card that belongs to Google Wallet's token. */
async function findCard(token: string | undefined): Promise<PhoneWalletCard> {
  if (!token) throw new Error('No Google Wallet token');
  // The optional chain covers broken data and a token whose JSON is `null`, since both make
  // `decodeTokenData` return null.
  const issuerTokenId = decodeTokenData(token)?.tokenUniqueReference;
  if (!issuerTokenId) throw new Error('Invalid issuer token identifier');
  const { data } = await client.query({
    query: CbcCardByIssuerTokenIdForDigitalProviderDocument,
    variables: { issuerTokenId },
    context: { withCastleToken: true },
    fetchPolicy: 'network-only',
  });
  if (!data?.card) throw new Error('Could not find card to provision');
  return data.card;
}

async function findRequest(token: string | undefined): Promise<Request> {
  const card = await findCard(token);
  await googleWallet.initializeProvisioning();
  const walletToken = await withCardData(card, googleWallet.checkGoogleWalletForCardToken, noSecret);
  if (!walletToken) throw new Error('Google Wallet has no token for the card');
  // Each other state counts as added. `TOKEN_STATE_SUSPENDED`, for example, gives `alreadyAdded`,
  // and no activation is offered.
  if (!needsVerification(walletToken)) return { status: Status.alreadyAdded };
  return { status: Status.ready, card, activate: () => activate(card) };
}

async function activate(card: PhoneWalletCard): Promise<Status> {
  // Comes before the activation code is requested, so without the customer's consent no code is
  // generated.
  const refusal = await askForCustomer();
  if (refusal) return refusal;
  const code = await withCardData(card, googleWallet.getGoogleWalletActivationCode, noSecret);
  await googleWallet.activateGoogleWalletCard(code);
  return Status.success;
}

/** Opens the phone's unlock prompt. If it fails, it resolves to the status that follows. */
async function askForCustomer(): Promise<Status | undefined> {
  // An outcome such as `refused` shows the alert and returns to the confirmation; an empty outcome
  // returns there without an alert.
  const outcome = await biometricsPrompt();
  if (outcome === 'accepted') return undefined;
  if (outcome === 'cancelled') return Status.cancelled;
  if (outcome) void InfoAlert('Error', 'Could not authenticate. Please try again.');
  return Status.ready;
}

/** Activates the card of Google Wallet's request, after the customer's consent and the phone's unlock prompt. */
export function useGoogleWalletActivation(token: string | undefined) {
  const activation = useWalletRequest(() => findRequest(token));
  const trackAccepted = useTrackCashbackGoogleWalletVerificationConfirmAddButtonClicked();
  const trackCancelled = useTrackCashbackGoogleWalletVerificationCancelButtonClicked();
  return {
    ...activation,
    // Has to follow the spread, or the untracked `accept` would replace it.
    accept: () => {
      trackAccepted();
      activation.accept();
    },
    cancel: () => {
      trackCancelled();
      activation.cancel();
    },
  };
}
