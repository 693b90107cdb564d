/*
 * Shows the subjects of the topic that arrives in the route params and passes the chosen pair on
 * to the e-mail form. It doesn't filter: `TopicSelection` hands over a topic whose
 * `subjectOptions` are already reduced to those on offer.
 */
import { View } from 'react-native';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { BubbleKit } from '@/components/bubble-kit';
import { NavigationContainer } from '@/components/navigation-container';
import { makeStyles, Typography } from '@/design-system/first';
import { SupportRoutes } from '../routeNames';
import { LeaveToHelp } from './LeaveToHelp';

export function SubjectSelection() {
  const styles = useStyles();
  const { navigate } = useNavigation();
  // The param is the whole topic object, not an id to look up. The hooks all stand above the early
  // return, because React needs the same hooks in the same order on each render.
  const { topic } = useRouteParams(SupportRoutes.EmailUsSubject);
  // A link opens the screen without a topic.
  if (!topic) return <LeaveToHelp />;
  return (
    <NavigationContainer title="Email us">
      <View testID="subject-selection" style={styles.column}>
        <Typography>You&apos;ve selected:</Typography>
        <Typography variant="h3" role="heading">
          {topic.label}
        </Typography>
        <Typography>
          Please select your issue from the following related options or select &apos;Something else&apos;.
        </Typography>
        <BubbleKit.Container.Grouped>
          {topic.subjectOptions.map((subject) => (
            <BubbleKit.Row.Navigate
              key={subject.id}
              title={subject.label}
              onPress={() => navigate(SupportRoutes.SendEmail, { topic, subject })}
            />
          ))}
        </BubbleKit.Container.Grouped>
      </View>
    </NavigationContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ column: { gap: spacing(2), padding: spacing(2) } }));
