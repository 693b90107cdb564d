import { buildSettings } from '@/core/buildSettings';
import { WebScreen } from '@/components/web-screen';

/** The public website, which learns nothing of the customer's session. */
export const Contact = () => (
  <WebScreen
    testID="contact-screen"
    title="Contact us"
    uri={`${buildSettings.websiteUrl}/help/contact-us`}
    includeAuthToken={false}
  />
);
