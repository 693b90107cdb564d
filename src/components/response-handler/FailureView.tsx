/*
 * Lays out a picture, a title and a text in a scroll view, with the caller's buttons below them,
 * and passes the message to `useAnnouncement` as well. The failure views of this folder supply the
 * content and the buttons.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { makeStyles, Typography } from '@/design-system/first';
import { useAnnouncement } from '@/design-system/LiveText';
import { SafePage } from '../navigation-container/SafePage';

type Props = {
  testID: string;
  picture: ReactNode;
  title: string;
  text: string;
  /** The buttons. */
  children: ReactNode;
};

/** An error message with buttons. Fills a screen, or takes only the room that it needs inside a card. */
export function FailureView({ testID, picture, title, text, children }: Props) {
  const styles = useStyles();
  // Title and text become one message, such as "Sorry, something went wrong. We can't open this
  // page right now."
  useAnnouncement(`${title}. ${text}`);
  return (
    <SafePage testID={testID} style={styles.fill}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.column}>
        <View style={styles.middle} role="alert">
          {picture}
          <Typography variant="h3" textAlign="center" style={styles.title}>
            {title}
          </Typography>
          <Typography textAlign="center">{text}</Typography>
        </View>
        <View style={styles.actions}>{children}</View>
      </ScrollView>
    </SafePage>
  );
}

/**
 * `flexGrow` makes the column at least as tall as the scroll view. `middle` then takes the spare
 * room, which pushes the buttons to the bottom. A longer text makes the column scroll instead.
 */
const useStyles = makeStyles((theme) => ({
  fill: { alignSelf: 'stretch', flexGrow: 1, flexShrink: 1 },
  column: { flexGrow: 1, padding: theme.spacing(3), gap: theme.spacing(3) },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: theme.spacing(1) },
  title: { marginTop: theme.spacing(2) },
  actions: { gap: theme.spacing(1) },
}));
