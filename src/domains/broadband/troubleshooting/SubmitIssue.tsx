/*
 * Takes a description of a problem, sends it as feedback if there is one, and goes on to the
 * contact screen in either case. The text is held in state until "Next" is pressed. Sending and
 * navigating don't depend on each other, so a slow or failed request doesn't hold the customer up.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { NavigationContainer } from '@/components/navigation-container';
import { Button, makeStyles, TextInput, Typography } from '@/design-system/first';
import { sendFeedback } from '@/domains/support';
import { BroadbandRoutes } from '../routeNames';

/** The id under which the back office files feedback about the troubleshooting pages. */
const ABOUT = 'broadband-troubleshooting';

/** A form for problems that the questions don't cover. */
export function SubmitIssue() {
  const styles = useStyles();
  const { navigate } = useNavigation();
  const [description, setDescription] = useState('');
  const proceed = () => {
    // Text of spaces or line breaks alone counts as empty and isn't sent. Otherwise the text goes
    // out as typed, with its outer spaces.
    if (description.trim() !== '') {
      // Customers don't wait for this request, since it only helps the supplier. The client reports a failure.
      sendFeedback({ id: ABOUT, feedback: 'OTHER', freetext: description }).catch(() => {});
    }
    // If this screen stays mounted beneath the next one, coming back shows an empty field, and
    // another "Next" doesn't send the same text twice. The request above already has its text.
    setDescription('');
    // The empty object lets the contact screen read its two optional texts as undefined.
    navigate(BroadbandRoutes.Contact, {});
  };
  return (
    <NavigationContainer title="Troubleshooting">
      <View style={styles.column}>
        <Typography variant="h3" role="heading" maxFontSizeMultiplier={1.5}>
          Help us improve our troubleshooting experience
        </Typography>
        <Typography>
          So that we can improve our troubleshooting process, please tell us a bit about the problem
          you&apos;re having.
        </Typography>
        <TextInput
          testID="TEST_ISSUE_INPUT"
          label="Description"
          multiline
          numberOfLines={4}
          inputStyle={styles.field}
          textAlignVertical="top"
          placeholder="Briefly describe the problem..."
          value={description}
          onChangeText={setDescription}
        />
        <Typography variant="small">
          Responses to this form are not monitored by our customer support advisers. If you still need help,
          you&apos;ll have the option to contact us in the next step.
        </Typography>
        <Button testID="TEST_SUBMIT_ISSUE_BTN" onPress={proceed}>
          Next
        </Button>
      </View>
    </NavigationContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  column: { gap: spacing(2), padding: spacing(2) },
  field: { minHeight: 150 },
}));
