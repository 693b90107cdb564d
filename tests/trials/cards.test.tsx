import { askForConsent } from '@sandbox/cashback/cards/data';
import { cardAccount } from '@sandbox/cashback/data';
import { charge } from '@sandbox/cashback/payments';
import { aCard, sandbox, wallet, tryScreens } from './tryScreens';

const aPin = /^\d{4}$/;

/** Starts an online payment, and returns the token for its approval. */
function payOnline() {
  const [alex] = sandbox.world.customers;
  cardAccount(sandbox.world, alex!).isEnrolled = true;
  const cardNumber = wallet().cards[0]!.number;
  const payment = charge(sandbox.world, {
    cardNumber,
    amount: 900,
    merchant: 'Marlow Books',
    usage: 'ONLINE',
  });
  return payment.result === 'waiting' ? payment.challenge.token : '';
}

tryScreens('cards', [
  { route: 'CashbackWalletCards', shows: 'Block card', params: () => ({ walletId: wallet().id }) },
  { route: 'CashbackViewCardDetails', shows: 'View card number', params: () => aCard() },
  { route: 'CashbackViewPin', shows: aPin, params: () => ({ ...aCard(), isAsked: true }) },
  { route: 'CashbackActivation', shows: 'Select card for activation', customer: 'Omar', params: () => ({}) },
  {
    route: 'CashbackAuthorisePayment',
    shows: 'Approve payment',
    params: () => ({ walletId: wallet().id, challengeToken: payOnline() }),
  },
  {
    route: 'CashbackMagstripeEnable',
    shows: 'Enable now',
    params: () => ({ walletId: wallet().id, transactionId: wallet().transactions[0]!.id }),
  },
  {
    route: 'CashbackOrderPhysicalCard',
    shows: 'Switch to physical card',
    customer: 'Grace',
    params: () => ({ walletId: 'w-2005', cardId: 'w-2005-card' }),
  },
  { route: 'CashbackOpenBankingConsents', shows: 'Pocket Ledger', params: () => ({ walletId: wallet().id }) },
  {
    route: 'CashbackOpenBankingRevokeConsent',
    shows: 'Revoke access',
    params: () => ({ walletId: wallet().id, id: 'consent-1' }),
  },
  {
    route: 'CashbackOpenBankingAcceptConsent',
    shows: 'Consent',
    params: () => ({
      walletId: wallet().id,
      sessionId: askForConsent(sandbox.world, sandbox.world.customers[0]!, 'Penny Planner').id,
    }),
  },
]);
