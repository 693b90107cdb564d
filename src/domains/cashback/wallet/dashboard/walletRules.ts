/*
 * Holds the plain rules about a wallet's cards that the dashboard's hooks and getVerification
 * build on, and a helper that joins the cardholders' names.
 */
import { CASHBACK_CARD_STATUS, CASHBACK_CARD_VALIDITY } from '../../shared/constants';

type Wallet = { cards?: readonly { status: string }[] | null };
type LiveCard = { validity?: string | null };

export const isLiveCard = ({ validity }: LiveCard) => validity === CASHBACK_CARD_VALIDITY.LIVE;

/** Whether no card in the wallets has been activated yet. */
export const canActivateFirstCard = (wallets: readonly Wallet[]) =>
  wallets.length > 0 &&
  wallets.every(({ cards }) => (cards ?? []).every(({ status }) => status === CASHBACK_CARD_STATUS.INACTIVE));

type NamedCard = LiveCard & { holderDetails: { firstName: string; lastName: string } };

/** The names of the wallet's cardholders, without duplicates. */
export function getWalletOwnersName({ cards }: { cards?: readonly NamedCard[] | null }) {
  if (!cards?.length) return 'No name';
  const names = cards
    .filter(isLiveCard)
    .map(({ holderDetails: { firstName, lastName } }) => `${firstName} ${lastName}`);
  // The Set keeps the order of first appearance: live cards of Ann Lee, Bo Lee and Ann Lee again
  // give "Ann Lee & Bo Lee".
  return [...new Set(names)].join(' & ');
}
