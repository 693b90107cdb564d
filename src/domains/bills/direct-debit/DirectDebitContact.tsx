import { buildSettings } from '@/core/buildSettings';
import { WebScreen } from '@/components/web-screen';

/** A page of the public website, without the customer's session. */
export const DirectDebitContact = () => (
  <WebScreen title="Contact us" uri={`${buildSettings.websiteUrl}/contact-us`} includeAuthToken={false} />
);
