/*
 * Asks whether the order screen was helpful and collects a suggestion if it wasn't. Two states
 * drive it: `answer` is the choice passed to the buttons, and `shown` picks what stands below
 * them. Yes leads straight to the thanks. No opens the form, from which sending leads to the
 * confirmation and declining leads to the thanks.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAction } from '@/components/actions';
import { ColorfulHeading } from '@/components/display';
import { Button, makeStyles, TextInput, Typography } from '@/design-system/first';
import { customerFeedback } from '@/domains/support';
import {
  useTrackOnboardingTrackSwitchNoFeedbackNowClicked,
  useTrackOnboardingTrackSwitchRatedHelpful,
  useTrackOnboardingTrackSwitchRatedUnhelpful,
} from '../analytics';
import { type Answer, YesNoButtons } from '../YesNoButtons';

/** The id under which the back office files feedback about this screen. */
const ABOUT = 'broadband-order-tracking';

/**
 * These exclude one another, and undefined means that no answer has been given yet.
 */
type Shown = 'thanks' | 'form' | 'submitted';

export function OrderFeedback({ onFormOpened }: { onFormOpened: () => void }) {
  const styles = useStyles();
  // Kept apart from `shown` because the two can differ: after "Not now", `shown` is 'thanks' while
  // the answer is still 'NO'.
  const [answer, setAnswer] = useState<Answer>();
  const [shown, setShown] = useState<Shown>();
  const trackHelpful = useTrackOnboardingTrackSwitchRatedHelpful();
  const trackUnhelpful = useTrackOnboardingTrackSwitchRatedUnhelpful();
  const trackNotNow = useTrackOnboardingTrackSwitchNoFeedbackNowClicked();

  const sayYes = () => {
    setAnswer('YES');
    setShown('thanks');
    trackHelpful();
  };
  // Setting state only schedules a render, so the form doesn't exist yet when this handler runs. A
  // direct call of `onFormOpened` would scroll to an end that doesn't include the form.
  const sayNo = () => {
    setAnswer('NO');
    setShown('form');
    trackUnhelpful();
    // After the form has been drawn.
    setTimeout(onFormOpened);
  };
  return (
    <View style={styles.section}>
      <ColorfulHeading size="h4">Was this view helpful?</ColorfulHeading>
      <YesNoButtons answer={answer} onYes={sayYes} onNo={sayNo} />
      {shown === 'thanks' && <Typography aria-live="polite">Thank you for your feedback!</Typography>}
      {shown === 'submitted' && (
        <Typography aria-live="polite">Your suggestions have been submitted.</Typography>
      )}
      {shown === 'form' && (
        <FeedbackForm
          onSent={() => setShown('submitted')}
          onNotNow={() => {
            setShown('thanks');
            trackNotNow();
          }}
        />
      )}
    </View>
  );
}

/**
 * Mounted only while `shown` is 'form', so its `text` state is gone once the form closes.
 */
function FeedbackForm({ onSent, onNotNow }: { onSent: () => void; onNotNow: () => void }) {
  const styles = useStyles();
  const { run, isRunning, unsaved } = useAction(customerFeedback, ABOUT, { onDone: onSent });
  // The start value is read on mount only, so a later change of `unsaved` doesn't overwrite what
  // is being typed.
  const [text, setText] = useState(unsaved?.freetext ?? '');
  const send = () => run({ id: ABOUT, feedback: 'OTHER', freetext: text });
  return (
    <View style={styles.section}>
      <Typography>Let us know how it could be better: </Typography>
      <TextInput
        testID="TEST_ISSUE_INPUT"
        aria-label="Your suggestion"
        multiline
        numberOfLines={4}
        textAlignVertical="top"
        disabled={isRunning}
        value={text}
        onChangeText={setText}
      />
      <View style={styles.row}>
        <Button size="small" mode="outlined" onPress={onNotNow}>
          Not now
        </Button>
        <Button size="small" disabled={text === ''} loading={isRunning} onPress={send}>
          Submit
        </Button>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  section: { gap: spacing(2) },
  row: { flexDirection: 'row', gap: spacing(2) },
}));
