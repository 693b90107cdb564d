import { buildSettings } from '@/core/buildSettings';
import { HIDE_WEB_APP_HEADER_AND_FOOTER_CSS } from '@/components/web-view';
import { WebScreen } from '@/components/web-screen';

/** The terms on the public website, without the customer's session. */
export const ReferAFriendTnC = () => (
  <WebScreen
    title="Referrals"
    uri={`${buildSettings.websiteUrl}/legal/terms-conditions/refer-a-friend`}
    includeAuthToken={false}
    css={`
      ${HIDE_WEB_APP_HEADER_AND_FOOTER_CSS} .root > #none > .hero-widget__container {
        padding-top: 0;
      }
    `}
  />
);
