import { useState, type ComponentProps } from 'react';
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { buildSettings } from '@/core/buildSettings';
import { openURL } from '@/components/calling';
import { Button, makeStyles, TextInput } from '@/design-system/first';
import { TickMediumIcon } from '@/design-system/icons';
import { useTrackBillBreakdownFeedbackSubmitted } from '../analytics';
import { BillsRoutes } from '../routeNames';
import { BillText } from '../BillText';

const answers = [
  { isPositive: true, text: '👍 Yes, it was helpful' },
  { isPositive: false, text: "👎 No, it wasn't helpful" },
];

/** Asks whether the explanation has helped. The answer goes to analytics only. */
export function BillBreakdownFeedback() {
  const styles = useStyles();
  const { navigate } = useNavigation();
  const trackSubmitted = useTrackBillBreakdownFeedbackSubmitted();
  const [answer, setAnswer] = useState<boolean>();
  const [reason, setReason] = useState('');

  const choose = (isPositive: boolean) => {
    setAnswer(isPositive);
    trackSubmitted({ feedback_is_positive: isPositive });
  };
  const submit = () => {
    trackSubmitted({ feedback_is_positive: answer === true, feedback_text: reason });
    navigate(BillsRoutes.Bills);
  };

  return (
    <View style={styles.column}>
      <View>
        <BillText variant="h4" role="heading" gutterBottom>
          Did you find this content helpful?
        </BillText>
        <BillText>
          {'This feature is being tested, so it doesn’t have full functionality just yet.\n\n' +
            'Let us know what you think so we can make it more useful to you.'}
        </BillText>
      </View>
      {answers.map(({ isPositive, text }) => (
        <Button
          key={text}
          mode={answer === isPositive ? 'contained' : 'outlined'}
          icon={answer === isPositive ? ChosenIcon : undefined}
          onPress={() => choose(isPositive)}
        >
          {text}
        </Button>
      ))}
      <TextInput
        label="Tell us why (optional)"
        multiline
        numberOfLines={4}
        value={reason}
        onChangeText={setReason}
        inputStyle={styles.reason}
        style={styles.box}
      />
      <Button disabled={answer === undefined} onPress={submit}>
        Submit feedback
      </Button>
      <Button mode="outlined" onPress={() => openURL(`${buildSettings.websiteUrl}/legal/privacy-customer`)}>
        Privacy policy
      </Button>
    </View>
  );
}

const ChosenIcon = (props: ComponentProps<typeof TickMediumIcon>) => (
  <TickMediumIcon {...props} title="Chosen" />
);

const useStyles = makeStyles(({ spacing }) => ({
  column: { gap: spacing(2) },
  box: { marginVertical: spacing(1) },
  reason: { height: 100, textAlignVertical: 'top' },
}));
