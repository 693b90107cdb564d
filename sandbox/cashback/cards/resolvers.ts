/*
 * Lets a customer see and change their Cashback cards, decide on card payments and manage the
 * consents of third parties. Each card or challenge is looked up among the customer's own before
 * anything happens to it. Changes are made directly on the objects found, so later queries see
 * them. Card secrets leave only through encrypt, with the session id that the client sent.
 */
import { ApiError } from '../../core/graphql';
import type { GraphQLContext, Resolver, Resolvers } from '../../core/service';
import { cardAccount, findCard, type Card, type Challenge } from '../data';
import { decide, isOpen } from '../payments';
import { accessEnd, activationCode, answer, consents } from './data';
import { encrypt, getPublicKey, pinBlock } from './secrets';

function cardOf({ world, customer }: GraphQLContext, cardId: string) {
  const card = findCard(world, customer, cardId);
  if (!card) throw new ApiError('Not Found');
  return card;
}

/** A mutation that changes a card and returns it. */
const change =
  (act: (card: Card, args: { activationCode: string }) => void): Resolver =>
  (_, args, context) => {
    // The lookup throws for an unknown card, so act runs only on a card of this customer. An act
    // that throws must do so before its first write, or the card stays half changed.
    const card = cardOf(context, args.cardID);
    act(card, args);
    return card;
  };

/**
 * The flag and its new value are fixed when the resolver map is built; only the card comes from
 * the request.
 */
const setFlag = (flag: keyof Card['flags'], isOn: boolean) =>
  change(({ flags }) => {
    flags[flag] = isOn;
  });

/**
 * Searches all wallets of the account, but finds pending challenges only, so a decided one looks
 * like an unknown one.
 */
const findChallenge = ({ world, customer }: GraphQLContext, token: string) =>
  cardAccount(world, customer)
    .wallets.flatMap(({ challenges }) => challenges)
    .find((challenge) => challenge.token === token && challenge.status === 'PENDING');

/**
 * A decision also needs isOpen, which the cbcChallenge query doesn't ask for.
 */
function openChallenge(context: GraphQLContext, token: string): Challenge {
  const challenge = findChallenge(context, token);
  if (!challenge || !isOpen(context.world, challenge)) throw new ApiError('Not Found');
  return challenge;
}

export const cardsResolvers: Resolvers = {
  Query: {
    cbcSecureCardDataPublicKey: getPublicKey,
    // The encrypted text is renamed to the field that this query promises, and whatever else
    // encrypt returns is passed on unchanged.
    cbcPan: (_, { sessionId, cardId }, context) => {
      const { text, ...others } = encrypt(cardOf(context, cardId).number, sessionId);
      return { securePAN: text, ...others };
    },
    cbcCvv2: (_, { sessionId, cardId }, context) => {
      const { text, ...others } = encrypt(cardOf(context, cardId).cvv, sessionId);
      return { secureCvv2: text, ...others };
    },
    // Unlike the number and the CVV, the PIN is put into a block before it is encrypted.
    cbcPin: (_, { sessionId, cardId }, context) => {
      const { text, ...others } = encrypt(pinBlock(cardOf(context, cardId).pin), sessionId);
      return { securePin: text, ...others };
    },
    // The amount is held in pence, so 1999 is shown as "£19.99".
    cbcChallenge: (_, { token }, context) => {
      const challenge = findChallenge(context, token);
      if (!challenge) throw new ApiError('Not Found');
      const { amount, merchant, expiresAt, status } = challenge;
      return {
        token,
        amount: `£${(amount / 100).toFixed(2)}`,
        merchantName: merchant,
        expiresAt: expiresAt.toISOString(),
        status,
      };
    },
    // Consents that have run out stay in the list and are only filtered out here. One granted 90
    // days ago or earlier is no longer shown.
    listCbcActiveConsent: (_, __, { world, customer }) =>
      consents(world, customer)
        .active.filter((consent) => accessEnd(consent) > world.now())
        .map((consent) => ({
          ...consent,
          accessGrantedAt: consent.grantedAt.toISOString(),
          accessExpiresAt: accessEnd(consent).toISOString(),
        })),
    // An answered session gives no result, while an expired one that was never answered is still
    // returned with its expiry time.
    getCbcConsentSession: (_, { sessionID }, { world, customer }) => {
      const session = consents(world, customer).sessions.find(
        ({ id, isAnswered }) => id === sessionID && !isAnswered,
      );
      return session && { ...session, expiryTimestamp: session.expiresAt.toISOString() };
    },
  },
  Mutation: {
    cbcBlockCard: change((card) => {
      card.blocked = true;
    }),
    cbcUnblockCard: change((card) => {
      card.blocked = false;
    }),
    cbcEnableAtmWithdrawals: setFlag('atmWithdrawalsEnabled', true),
    cbcDisableAtmWithdrawals: setFlag('atmWithdrawalsEnabled', false),
    cbcEnableContactless: setFlag('contactlessEnabled', true),
    cbcDisableContactless: setFlag('contactlessEnabled', false),
    cbcEnableMagstripe: setFlag('magstripeEnabled', true),
    cbcDisableMagstripe: setFlag('magstripeEnabled', false),
    cbcActivateCard: change((card, given) => {
      // The code follows from the card number: if the digits after the first six are 0000001234,
      // then 1234 * 7919 is 9772046 and the code is "772046". The comparison is between strings,
      // so leading zeros count.
      const isRight = given.activationCode === activationCode(card);
      if (card.status !== 'INACTIVE' || !isRight) throw new ApiError('Wrong activation code');
      card.status = 'ACTIVE';
    }),
    cbcConvertToPhysical: change((card) => {
      // The conversion works once, because the card is no longer virtual afterwards.
      if (card.type !== 'VIRTUAL') throw new ApiError('This card is a physical one');
      card.type = 'PHYSICAL';
    }),
    cbcApproveChallenge: (_, { transactionToken }, context) => {
      decide(context.world, openChallenge(context, transactionToken), true);
      return { redirectAppUrl: new URL('shop', context.request.url).href };
    },
    cbcRejectTransaction: (_, { transactionToken }, context) => {
      decide(context.world, openChallenge(context, transactionToken), false);
      return true;
    },
    // Any status other than AUTHORISED counts as a refusal. The result says whether the decision
    // was recorded, not whether access was granted.
    submitCbcConsent: (_, { status, sessionID }, { world, customer }) =>
      answer(world, customer, sessionID, status === 'AUTHORISED'),
    revokeCbcConsent: (_, { id }, { world, customer }) => {
      const { active } = consents(world, customer);
      // The place is -1 for an unknown id, and splice would then remove the last consent, hence
      // the check. Revoking the same consent twice gives true, then false.
      const place = active.findIndex((consent) => consent.id === id);
      if (place >= 0) active.splice(place, 1);
      return place >= 0;
    },
  },
  CbcAccount: {
    deliveryAddress: (_, __, { world, customer }) => cardAccount(world, customer).address,
  },
};
