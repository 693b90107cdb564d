import { settings } from '@/core/settings';
import { WebScreen } from '@/components/web-screen';

/** The public website, which learns nothing of the customer's session. */
export const Contact = () => (
  <WebScreen
    testID="contact-screen"
    title="Contact us"
    uri={`${settings.websiteUrl}/help/contact-us`}
    includeAuthToken={false}
  />
);
