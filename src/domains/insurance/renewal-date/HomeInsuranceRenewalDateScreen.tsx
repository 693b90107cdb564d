import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { useAccount } from '@/core/session/state/account';
import { BulletsList } from '@/components/bullets';
import { asks, InfoAlert } from '@/components/dialogs';
import { numberEntry, TextField, useSchemaForm } from '@/components/form';
import { useGoBack, useIsOpen } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { Button, makeStyles, Typography } from '@/design-system/first';
import { useAnnouncement } from '@/design-system/LiveText';
import {
  useTrackHomeInsuranceRenewalCaptureCompleted,
  useTrackHomeInsuranceRenewalCaptureStarted,
} from '../analytics';
import { InsuranceRoutes } from '../routeNames';
import { useSubmitExternalHomeInsuranceRenewalDateMutation } from './renewal.generated';
import { convertPlainTextToDate, daysUntil, maskDate, renewalDateSchema } from './renewalDate';

/** Days before the renewal from which a quote is offered. An earlier quote would expire before the renewal. */
const QUOTE_DAYS = 45;

const dateEntry = numberEntry(8, maskDate);

/** Asks customers of other home insurers for their renewal date. */
export function HomeInsuranceRenewalDateScreen() {
  const styles = useStyles();
  const { submit, hasFailed } = useRenewalDate();
  const form = useSchemaForm(renewalDateSchema, { renewalDate: '' });
  const send = form.handleSubmit(({ renewalDate }) => submit(renewalDate));
  const label = hasFailed ? 'Submit error. Try again...' : 'Submit renewal date';
  useAnnouncement(hasFailed ? label : '');
  return (
    <NavigationContainer title="Home Insurance">
      <View testID="renewal-date-page" style={styles.column}>
        <Typography variant="h4" role="heading">
          Let us know your home insurance renewal date, and we’ll be in touch nearer the time.
        </Typography>
        <Typography variant="h5" role="heading">
          Why QV?
        </Typography>
        <BulletsList
          elements={['Comprehensive 5-star cover (Defaqto / Moneyfacts)', 'Handy monthly payments']}
        />
        <TextField
          form={form}
          name="renewalDate"
          entry={dateEntry}
          testID="renewal-date-input"
          aria-label="Renewal date"
          placeholder="DD-MM-YYYY"
          inputMode="numeric"
          returnKeyType="send"
          onSubmitEditing={() => void send()}
        />
        <Button testID="renewal-date-submit-button" disabled={!form.canSubmit} onPress={() => void send()}>
          {form.isSubmitting ? 'Submitting...' : label}
        </Button>
      </View>
    </NavigationContainer>
  );
}

function useRenewalDate() {
  const { accountId } = useAccount();
  const { navigate } = useNavigation();
  const { handleGoBack } = useGoBack();
  const isOpen = useIsOpen();
  const [save, { error }] = useSubmitExternalHomeInsuranceRenewalDateMutation();
  const trackStarted = useTrackHomeInsuranceRenewalCaptureStarted();
  const trackCompleted = useTrackHomeInsuranceRenewalCaptureCompleted();
  const report = useEffectEvent(() => trackStarted());
  useEffect(() => report(), []);

  const submit = async (text: string) => {
    const renewalDate = convertPlainTextToDate(text)!;
    const date = renewalDate.toISOString();
    try {
      await save({ variables: { date, accountId } });
    } catch {
      // The button shows the error.
      return;
    }
    trackCompleted({ policy_end_date: date });
    const close = () => {
      if (isOpen.current) handleGoBack();
    };
    if (daysUntil(renewalDate) >= QUOTE_DAYS) {
      await InfoAlert('Renewal date sent', "Thank you. We'll be in touch as your renewal approaches.");
      close();
      return;
    }
    const isLater = await asks(
      'Renewal date sent',
      'Thank you. Get a Home Insurance quote now or be reminded later on.',
      'Later',
      'Get a quote',
    );
    close();
    if (!isLater) navigate(InsuranceRoutes.HomeInsuranceQuote, {});
  };
  return { submit, hasFailed: error !== undefined };
}

const useStyles = makeStyles(({ spacing }) => ({ column: { gap: spacing(2), padding: spacing(2) } }));
