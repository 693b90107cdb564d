/*
 * Puts the consent question to the customer and counts down to the session's expiry. The time left
 * is worked out once, when the form mounts, and `usePageTimeout` counts from there. A button press
 * or the end of the countdown leads to `submit`, and `isSubmitting` and `isOver` keep these from
 * answering twice.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { now } from '@/core/platform/clock';
import { FirstMoment } from '@/components/display';
import { Alert, Button, makeStyles, Typography } from '@/design-system/first';
import { formatMinuteAndSecond, usePageTimeout } from '../../shared/countdown';
import type { useConsentSession } from './useConsentSession';

export const TEST = {
  SCREEN: 'open-banking-consent-invite-screen',
  ACCEPT: 'open-banking-accept-consent-invite',
  DECLINE: 'open-banking-decline-consent-invite',
};

/** In seconds. 0 if the date is invalid. */
export const calculateTimeRemaining = (from: number, expiry: string) =>
  Math.max(0, (Date.parse(expiry) - from) / 1000 || 0);

/**
 * Derived from the hook, so a change to what it returns shows up here as a type error instead of a
 * silent mismatch.
 */
type Props = Omit<ReturnType<typeof useConsentSession>, 'isOffered' | 'response'> & {
  tppName: string;
  expiryTimestamp: string;
};

/** The question for the customer's consent, with a time limit. When the time is up, the consent is denied. */
export function AcceptConsentForm({ tppName, expiryTimestamp, leave, submit, isSubmitting, labelOf }: Props) {
  const styles = useStyles();
  // The initialiser runs on the first render alone, so later renders don't move the starting
  // point. An expiry 90 seconds ahead gives 90, and one 5 seconds ago gives 0 rather than -5.
  const [seconds] = useState(() => calculateTimeRemaining(now(), expiryTimestamp));
  const [isOver, setOver] = useState(false);
  const { secondsRemaining } = usePageTimeout(seconds, () => {
    // The session had already expired when the form opened, or its date was invalid. There is
    // nothing left to deny, so the customer just leaves.
    if (seconds === 0) {
      leave();
      return;
    }
    // An answer already on its way stands: a denial sent after it could contradict the customer's
    // choice.
    if (!isOver && !isSubmitting) submit('DENIED', true);
    // Set even while an answer is being sent. If that answer fails, Consent stays disabled, and
    // Decline leaves without sending anything.
    setOver(true);
  });
  return (
    <View testID={TEST.SCREEN} style={styles.page}>
      <View style={styles.text}>
        <Alert
          icon
        >{`${tppName} would like to access information about your account for the next 90 days.`}</Alert>
        <Typography textAlign="center">
          This screen expires in {formatMinuteAndSecond(secondsRemaining)}
        </Typography>
        <Typography>
          You'll be letting <Typography variant="bodyHighlight">{tppName}</Typography> access:
        </Typography>
        <View>
          <Typography>• Information about you account, including personal details.</Typography>
          <Typography>• The balance of your account.</Typography>
          <Typography>• Your transactions, including personal details.</Typography>
        </View>
        <Typography>
          After 90 days, {tppName} will need to ask for your permission to continue accessing your account
          information.
        </Typography>
      </View>
      <Button testID={TEST.ACCEPT} disabled={isOver || isSubmitting} onPress={() => submit('AUTHORISED')}>
        {labelOf('AUTHORISED', 'Consent')}
      </Button>
      <Button
        testID={TEST.DECLINE}
        mode="outlined"
        disabled={isSubmitting}
        onPress={() => (isOver ? leave() : submit('DENIED'))}
      >
        {labelOf('DENIED', 'Decline')}
      </Button>
      <FirstMoment />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  page: { flexGrow: 1, gap: theme.spacing(1), padding: theme.spacing(2) },
  text: { flexGrow: 1, gap: theme.spacing(3), paddingBottom: theme.spacing(2) },
}));
