/*
 * Supplies the referral screen with the query's result, the link, the promotion's texts and the
 * actions. Copying and sharing use the same link and do nothing while there is none. They also
 * share one tracker, so whichever comes first sends the event and the other adds none.
 */
import { captureException } from '@/core/crash';
import { useNavigation } from '@/core/navigation';
import { copyText } from '@/core/platform/clipboard';
import { shareText } from '@/core/platform/share';
import { buildSettings } from '@/core/buildSettings';
import { InfoAlert } from '@/components/dialogs';
import { useTrackRafCopyLinkCtaClickedOnce } from '../analytics';
import { IncentivesRoutes } from '../routeNames';
import { useReferralCodeQuery } from './refer.generated';

const MESSAGE =
  "Here's an offer from QV for a welcome bonus of £50 when you join - thought you might like it 😎 I'll also get a reward, so it's a win-win! ";

/** The link from the API or, without one, a link with the customer's code. Undefined without a code. */
const linkOf = ({ link, code }: { link?: string | null; code?: string | null }) =>
  link || (code ? `${buildSettings.websiteUrl}/ref/customer/${encodeURIComponent(code)}` : undefined);

/**
 * Handles its own failure by reporting it and telling the customer, so shareLink can drop the
 * promise.
 */
async function share(link: string) {
  try {
    await shareText({ text: `${MESSAGE}\n${link}`, copyText: link });
  } catch (error) {
    captureException(error, { tags: { namespace: 'customer-incentives' } });
    await InfoAlert("Oops, something's gone wrong!", "We've been notified to fix this.");
  }
}

/**
 * The alert waits for copyText, so it doesn't announce the copy too early.
 */
async function copy(link: string) {
  await copyText(link);
  await InfoAlert('Referral Link Copied', link);
}

export function useReferral() {
  const { navigate } = useNavigation();
  const result = useReferralCodeQuery();
  const trackOnce = useTrackRafCopyLinkCtaClickedOnce();
  // Until there is data, the empty object leaves promo, link and code undefined, and linkOf gives
  // undefined too.
  const { promo, ...referral } = result.data?.referral ?? {};
  const link = linkOf(referral);
  // Empty promotion texts become undefined, because the screen falls back with ??, which would
  // keep an empty string.
  return {
    result,
    link,
    pageTitle: promo?.pageTitle || undefined,
    pageText: promo?.pageText || undefined,
    copyLink() {
      if (!link) return;
      trackOnce();
      void copy(link);
    },
    shareLink() {
      if (!link) return;
      trackOnce();
      void share(link);
    },
    openTerms: () => navigate(IncentivesRoutes.ReferAFriendTnC),
  };
}
