/*
 * Draws the screen for writing an e-mail to the supplier, headed by the chosen topic and subject.
 * Both arrive as route parameters and are passed on to the heading and the form.
 */
import { View } from 'react-native';
import { useRouteParams } from '@/core/navigation';
import { NavigationContainer } from '@/components/navigation-container';
import { makeStyles, Typography } from '@/design-system/first';
import { SupportRoutes } from '../routeNames';
import type { EmailSubject, EmailTopic } from './emailTopics';
import { LeaveToHelp } from './LeaveToHelp';
import { MessageForm } from './MessageForm';

export function EmailSendScreen() {
  const styles = useStyles();
  const { topic, subject } = useRouteParams(SupportRoutes.SendEmail);
  // A link can open this screen without its parameters. Past this line both are set, so the
  // components below can require them.
  if (!topic || !subject) return <LeaveToHelp />;
  return (
    <NavigationContainer title="Email us">
      <View style={styles.column}>
        <InfoHeader topic={topic} subject={subject} />
        <MessageForm topic={topic} subject={subject} />
      </View>
    </NavigationContainer>
  );
}

/**
 * The subject is nested in the topic's text, so the two wrap together as one heading, the second
 * in its own style.
 */
function InfoHeader({ topic, subject }: { topic: EmailTopic; subject: EmailSubject }) {
  const styles = useStyles();
  return (
    <View>
      <Typography variant="xSmall">You&apos;ve selected:</Typography>
      <Typography variant="h3" role="heading">
        {topic.label} / <Typography style={styles.subject}>{subject.label}</Typography>
      </Typography>
    </View>
  );
}

const useStyles = makeStyles(({ spacing, typography }) => ({
  column: { gap: spacing(3), padding: spacing(2) },
  subject: { fontSize: 23, lineHeight: 32, fontFamily: 'Aeonik-Bold', color: typography.body },
}));
