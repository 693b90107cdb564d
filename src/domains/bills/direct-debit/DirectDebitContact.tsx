import { buildSettings } from '@/core/buildSettings';
import { HIDE_WEB_APP_HEADER_AND_FOOTER_CSS } from '@/components/web-view';
import { WebScreen } from '@/components/web-screen';

/** A page of the public website, without the customer's session. */
export const DirectDebitContact = () => (
  <WebScreen
    title="Contact us"
    uri={`${buildSettings.websiteUrl}/contact-us`}
    includeAuthToken={false}
    css={HIDE_WEB_APP_HEADER_AND_FOOTER_CSS}
  />
);
