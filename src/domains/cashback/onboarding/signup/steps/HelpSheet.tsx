/*
 * Shows a modal with the help text for one topic. The caller holds the topic as its state: setting
 * one opens the sheet, and onClose, called by both the button and a dismissal, is where the caller
 * has to clear it.
 */
import { View } from 'react-native';
import { Button, makeStyles, Modal, Typography } from '@/design-system/first';
import { HelpMediumContainedIcon } from '@/design-system/icons';

/**
 * The keys become the Topic type, so a new entry here is at once a valid topic. Each text also
 * serves as its React key, so texts within one topic must differ.
 */
const topics = {
  main: {
    title: 'Main cardholder',
    texts: [
      'A Cashback Card account must be in the name of one person, who we call the Main Cardholder.',
      'You can add an additional cardholder but the Main Cardholder is responsible for what happens with the Cashback Card account, including the balance, management of the account, adding (or removing) additional cardholders, and for any fees, charges and debt.',
    ],
  },
  additional: {
    title: 'Additional cardholder',
    texts: [
      'Add someone else in your household as an additional cardholder and increase the opportunity to save on your QV bill.',
    ],
  },
};
export type Topic = keyof typeof topics;

export function HelpSheet({ topic, onClose }: { topic?: Topic; onClose: () => void }) {
  const styles = useStyles();
  // No topic means that the sheet is closed. This return has to stay below useStyles, since hooks
  // must run on every render.
  if (!topic) return null;
  const { title, texts } = topics[topic];
  return (
    <Modal visible label={title} onDismiss={onClose}>
      <View style={styles.content}>
        <HelpMediumContainedIcon size={48} color={styles.icon.color} />
        <Typography variant="h3" role="heading">
          {title}
        </Typography>
        {texts.map((text) => (
          <Typography key={text} textAlign="center">
            {text}
          </Typography>
        ))}
      </View>
      <Button onPress={onClose}>Ok, got it.</Button>
    </Modal>
  );
}

/**
 * The icon style is never applied as a style. Only its colour is read and passed to the icon.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  content: { alignItems: 'center', gap: spacing(2), marginBottom: spacing(3) },
  icon: { color: colors.accent },
}));
