/*
 * Shows a form with one date field and sends the date through an action. Success leaves the
 * screen, while a failure keeps it open and turns the button's label into the error message. The
 * form and the action live in a private hook, which also reports once that the customer has
 * started.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { useAction } from '@/components/actions';
import { BulletsList } from '@/components/bullets';
import { numberEntry, SubmitButton, TextField, useSchemaForm } from '@/components/form';
import { useGoBack } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { makeStyles, Typography } from '@/design-system/first';
import { useAnnouncement } from '@/design-system/LiveText';
import { useTrackHomeInsuranceRenewalCaptureStarted } from '../analytics';
import { maskDate, renewalDateSchema } from './renewalDate';
import { renewalDateSubmission } from './renewalDateSubmission';

export const TEST = { FIELD: 'renewal-date-input', SUBMIT: 'renewal-date-submit-button' };

/**
 * Takes the eight digits of day, month and year, and the mask adds the dashes: 30072027 becomes
 * 30-07-2027. It is built outside the component, so it stays the same object between renders.
 */
const dateEntry = numberEntry(8, maskDate);

/** Asks customers of other home insurers for their renewal date. */
export function HomeInsuranceRenewalDateScreen() {
  const styles = useStyles();
  const { form, hasFailed } = useRenewalDate();
  // The label is the only place where a failure is shown, so it also asks for another try.
  const label = hasFailed ? 'Submit error. Try again...' : 'Submit renewal date';
  // A changed button label is easy to miss with a screen reader, so the failure is announced too.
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
          testID={TEST.FIELD}
          aria-label="Renewal date"
          placeholder="DD-MM-YYYY"
          inputMode="numeric"
          onSubmitEditing={form.submit}
        />
        <SubmitButton form={form} testID={TEST.SUBMIT} busyLabel="Submitting...">
          {label}
        </SubmitButton>
      </View>
    </NavigationContainer>
  );
}

function useRenewalDate() {
  const { handleGoBack } = useGoBack();
  // Going back waits for onDone, so the customer can't mistake an unsent date for a sent one.
  const action = useAction(renewalDateSubmission, 'customer', {
    onDone: handleGoBack,
    // The button tells a failure.
    onFailed() {},
  });
  // The button and the keyboard's submit key both go through this form, and so through the same
  // schema and action.
  const form = useSchemaForm(renewalDateSchema, { renewalDate: '' }, { action, submit: action.run });
  const trackStarted = useTrackHomeInsuranceRenewalCaptureStarted();
  // The effect event calls the latest tracking function without making it a dependency. With the
  // function as a dependency, a new one in a later render would report the start again.
  const report = useEffectEvent(() => trackStarted());
  useEffect(() => report(), []);
  // An unconfirmed result counts as a failure too: the app can't tell whether the date has
  // arrived, so the customer is asked to submit again.
  return { form, hasFailed: ['refused', 'unconfirmed'].includes(action.state.status) };
}

const useStyles = makeStyles(({ spacing }) => ({ column: { gap: spacing(2), padding: spacing(2) } }));
