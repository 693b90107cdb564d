/*
 * Lists the topics that can be written about and opens the subject list for the one that is
 * pressed. `getVisibleTopics` first drops single subjects, then topics left without any, and the
 * reduced copy goes along as the route param, so the next screen needs no filter.
 */
import { View } from 'react-native';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { useNavigation } from '@/core/navigation';
import { BubbleKit } from '@/components/bubble-kit';
import { NavigationContainer } from '@/components/navigation-container';
import { makeStyles, Typography } from '@/design-system/first';
import { SupportRoutes } from '../routeNames';
import { emailTopics, GIVE_METER_READING } from './emailTopics';

/** The topics of e-mails, without the subjects for which customers should call. */
export const getVisibleTopics = (hasAttachments: boolean) =>
  emailTopics
    .map((topic) => ({
      ...topic,
      subjectOptions: topic.subjectOptions.filter(
        ({ id, prioritiseCalling }) => !prioritiseCalling && (hasAttachments || id !== GIVE_METER_READING),
      ),
    }))
    .filter(({ subjectOptions }) => subjectOptions.length > 0);

export function TopicSelection() {
  const styles = useStyles();
  const { navigate } = useNavigation();
  // With `false`, "Give my meter reading" is missing from Energy and the number of topics stays
  // the same. "Moving home or just moved in" is missing either way, since its six subjects are all
  // for calls.
  const topics = getVisibleTopics(useBooleanFlagValue(FeatureId.EMAIL_US_ATTACHMENTS, false));
  return (
    <NavigationContainer title="Email us">
      <View testID="topic-selection" style={styles.column}>
        <Typography variant="h4" role="heading">
          How can we help?
        </Typography>
        <Typography>Please select which option you&apos;d like guidance with:</Typography>
        <BubbleKit.Container.Grouped>
          {topics.map((topic) => (
            <BubbleKit.Row.Navigate
              key={topic.id}
              title={topic.label}
              onPress={() => navigate(SupportRoutes.EmailUsSubject, { topic })}
            />
          ))}
        </BubbleKit.Container.Grouped>
      </View>
    </NavigationContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ column: { gap: spacing(2), padding: spacing(2) } }));
