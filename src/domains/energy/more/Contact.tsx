import { buildSettings } from '@/core/buildSettings';
import { WebScreen } from '@/components/web-screen';

/** A page of the public website, without the customer's session. */
export const Contact = () => (
  <WebScreen
    testID="contact-screen"
    title="Contact us"
    uri={`${buildSettings.websiteUrl}/help/contact-us`}
    includeAuthToken={false}
  />
);
