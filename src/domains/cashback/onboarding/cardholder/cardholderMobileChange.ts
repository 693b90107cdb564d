import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { track } from '@/core/analytics/tracker';
import { captureException } from '@/core/crash';
import { confirmed } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { uptime } from '@/core/platform/clock';
import { defineAction, tellOutcome } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import { formatPhoneNumber } from '@/components/formatters/formatPhoneNumber';
import { onboardingEvents } from '../analytics';
import { CbcSetCardHolderMobileDocument, CbcVerifyCardHolderMobileDocument } from './cardholder.generated';
import { fetchHolder, showContact } from './holder';
import type { CardParams } from './useContactChange';
import { contextsOf } from './useViewCardholderDetails';

type Change = CardParams & { cardHolderId: string; mobile: string };

const context = { withCastleToken: true };

const CHANGED = 'the mobile number was changed';

const OTPRequiredError = 'OTPRequiredError';

/** The API's error if the number has to be confirmed first. The API has then sent a code to it. */
const hasOTPRequiredError = (error: unknown) =>
  CombinedGraphQLErrors.is(error) &&
  error.errors.some(
    ({ message, extensions }) => message.includes(OTPRequiredError) || extensions?.type === OTPRequiredError,
  );

async function isSaved({ cardId, mobile }: Change) {
  const holder = await fetchHolder(cardId);
  // The API may store the number in another format than the customer has typed.
  return formatPhoneNumber(holder?.mobile) === formatPhoneNumber(mobile);
}

function showMobile(change: Change) {
  showContact(change.cardId, { mobile: change.mobile });
  track(onboardingEvents.cashbackCardCardholderEditMobileSuccessEvent({}, contextsOf(change, false)));
}

/**
 * Changes a cardholder's mobile number. Its subject is the card's id. If the number has to be confirmed, the result has
 * the time at which a code was sent to it.
 */
export const cardholderMobileChange = defineAction<Change, { codeSentAt?: number }>({
  async send({ cardHolderId, mobile }) {
    try {
      const { data } = await client.mutate({
        mutation: CbcSetCardHolderMobileDocument,
        variables: { cardHolderId, mobile },
        context,
      });
      confirmed(data?.cbcSetCardHolderMobile);
      return {};
    } catch (error) {
      if (hasOTPRequiredError(error)) return { codeSentAt: uptime() };
      throw error;
    }
  },
  check: async (change) => ((await isSaved(change)) ? {} : undefined),
  onUntold(outcome) {
    if (outcome.status !== 'done' || !outcome.result.codeSentAt) tellOutcome(CHANGED)(outcome);
    else void InfoAlert('We’ve texted you a code', 'Please open the form again to enter it.');
  },
  onDone({ codeSentAt }, change) {
    // An earlier code may have been for another number.
    mobileConfirmation.abandon(change.cardId);
    if (codeSentAt === undefined) showMobile(change);
  },
  onFailed: (error) => void captureException(error, { tags: { namespace: 'cashback' } }),
});

/** Confirms a mobile number with the code that was sent to it. Its subject is the card's id. */
export const mobileConfirmation = defineAction<Change & { code: string }, object>({
  async send({ cardHolderId, mobile, code }) {
    const { data } = await client.mutate({
      mutation: CbcVerifyCardHolderMobileDocument,
      variables: { cardHolderId, mobile, code },
      context,
    });
    confirmed(data?.cbcVerifyCardHolderMobile);
    return {};
  },
  // A code works only once.
  check: async (change) => ((await isSaved(change)) ? {} : undefined),
  onDone(_, change) {
    // The code is used up.
    cardholderMobileChange.forget(change.cardId);
    showMobile(change);
  },
  onUntold: tellOutcome(CHANGED),
});
