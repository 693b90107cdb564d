import { track } from '@/core/analytics/tracker';
import { confirmed } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { RootNavigation } from '@/core/navigation';
import { showDialog } from '@/core/platform/dialog';
import { accountAtom } from '@/core/session/state/account';
import { store } from '@/core/state/store';
import { defineAction, tellFailure } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import { insuranceEvents } from '../analytics';
import { InsuranceRoutes } from '../routeNames';
import { SubmitExternalHomeInsuranceRenewalDateDocument } from './renewal.generated';
import { convertPlainTextToDate, daysUntil } from './renewalDate';

/** Days before the renewal from which a quote is offered. An earlier quote would expire before the renewal. */
const QUOTE_DAYS = 45;

/** Thanks for the date, and offers a quote if the renewal is near. */
async function thank(date: Date) {
  const title = 'Renewal date sent';
  if (daysUntil(date) >= QUOTE_DAYS) {
    await InfoAlert(title, "Thank you. We'll be in touch as your renewal approaches.");
    return;
  }
  const message = 'Thank you. Get a Home Insurance quote now or be reminded later on.';
  const buttons = [{ label: 'Get a quote', role: 'cancel' }, { label: 'Later' }] as const;
  const answer = await showDialog({ title, message, buttons, isChoice: true });
  if (answer === 0) RootNavigation.navigate(InsuranceRoutes.HomeInsuranceQuote, {});
}

/**
 * Sends the renewal date of a policy with another insurer. Its subject is always "customer". A date that arrives twice
 * does no harm.
 */
export const renewalDateSubmission = defineAction({
  async send({ renewalDate }: { renewalDate: string }) {
    const date = convertPlainTextToDate(renewalDate)!;
    const variables = { date: date.toISOString(), accountId: store.get(accountAtom).accountId };
    const { data } = await client.mutate({
      mutation: SubmitExternalHomeInsuranceRenewalDateDocument,
      variables,
    });
    confirmed(data?.submitExternalHomeInsuranceRenewalDate ?? true);
    return date;
  },
  onUntold: tellFailure('your renewal date was sent'),
  onDone(date) {
    track(insuranceEvents.homeInsuranceRenewalCaptureCompletedEvent({ policy_end_date: date.toISOString() }));
    void thank(date);
  },
});
