/*
 * Changes the contact details of second cardholders. Email and marketing choice are written at
 * once, but a new mobile number takes two calls. `setMobile` stores a code, texts it to the new
 * number and ends with an error that asks for it. `verifyMobile` then compares code and number,
 * and only it writes the number to the card's holder.
 */
import { randomInt } from 'node:crypto';
import { ApiError } from '../../core/graphql';
import type { GraphQLContext, Resolver } from '../../core/service';
import { sharedData } from '../../core/world';
import { oneTimeCodes } from '../../identity/oneTimeCodes';
import { cardAccount, type Card } from '../data';

/** The codes that were sent to new mobile numbers, by cardholder id. */
const codes = sharedData(() => new Map<string, { mobile: string; code: string }>());

/**
 * Makes spellings comparable: "+44 7700 900224" and "+44 (0)7700 900224" both become
 * "07700900224".
 */
const digitsOf = (number: string) => number.replaceAll(/\D/g, '').replace(/^440?/, '0');

/** Finds the card of a second cardholder. The main cardholder's details are changed with the account. */
function findCard({ world, customer }: GraphQLContext, cardHolderId: string): Card {
  const card = cardAccount(world, customer)
    .wallets.flatMap(({ cards }) => cards)
    .find(({ holderDetails, isMainCardHolder }) => !isMainCardHolder && holderDetails.id === cardHolderId);
  if (!card) throw new ApiError('There is no such cardholder', 'NOT_FOUND');
  return card;
}

const findHolder = (context: GraphQLContext, id: string) => findCard(context, id).holderDetails;

const setEmail: Resolver = (_, { cardHolderId, email }, context) => {
  // `findHolder` returns the holder object inside the card, so this assignment changes the account
  // itself.
  findHolder(context, cardHolderId).email = email;
  return true;
};

const setMobile: Resolver = (_, { cardHolderId, mobile }, context) => {
  const holder = findHolder(context, cardHolderId);
  // The same number in another spelling needs no code, and the stored spelling stays.
  if (digitsOf(mobile) === digitsOf(holder.mobile)) return true;
  // The upper bound is exclusive, so six digits always suffice. 42 becomes "000042".
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  // Replaces an earlier code for this cardholder, so only the latest one works.
  codes(context.world).set(cardHolderId, { mobile: digitsOf(mobile), code });
  oneTimeCodes(context.world).textMessages.unshift({
    to: mobile,
    text: `${code} confirms this number for your Cashback Card. Give it to the account's holder alone.`,
    sentAt: context.world.now(),
  });
  // Thrown after the code is stored and sent: this error is the normal way to ask for it.
  throw new ApiError('OTPRequiredError: the number has to be confirmed', 'FORBIDDEN', {
    type: 'OTPRequiredError',
  });
};

const verifyMobile: Resolver = (_, { cardHolderId, mobile, code }, context) => {
  const holder = findHolder(context, cardHolderId);
  const sent = codes(context.world).get(cardHolderId);
  // The number is compared as well, so a code sent to one number can't confirm another.
  if (!sent || sent.mobile !== digitsOf(mobile) || sent.code !== code) {
    throw new ApiError('The code is wrong', 'BAD_USER_INPUT');
  }
  // A code works once.
  codes(context.world).delete(cardHolderId);
  holder.mobile = mobile;
  return true;
};

const setMarketing: Resolver = (_, { cardHolderId, optedIn }, context) => {
  const card = findCard(context, cardHolderId);
  card.holderDetails.optedInToMarketing = optedIn;
  return card;
};

export const contactChanges = {
  cbcSetCardHolderEmail: setEmail,
  cbcSetCardHolderMobile: setMobile,
  cbcVerifyCardHolderMobile: verifyMobile,
  cbcSetCardHolderMarketing: setMarketing,
};
