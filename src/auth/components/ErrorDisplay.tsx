/*
 * Shows an error as a coloured row with an alert icon, and hands the same words to the
 * announcement hook. Both parts of the error are optional, and each gets a text element when it
 * has words.
 */
import { View } from 'react-native';
import { makeStyles, palette, Typography } from '@/design-system/first';
import { AlertIcon } from '@/design-system/icons';
import { useAnnouncement } from '@/design-system/LiveText';

export type DisplayedError = { message?: string; description?: string };

export function ErrorDisplay({ error }: { error?: DisplayedError }) {
  const styles = useStyles();
  // Dropping missing parts before the join avoids a stray separator: 'Session expired' with a
  // description gives "Session expired. Sorry, ...", a message alone stays as it is, and no error
  // gives an empty string.
  useAnnouncement([error?.message, error?.description].filter(Boolean).join('. '));
  return (
    <View style={styles.box} role="alert">
      <AlertIcon width={24} height={24} color={palette.midnight} />
      <View style={styles.texts}>
        {error?.message && (
          <Typography variant="h5" style={styles.text}>
            {error.message}
          </Typography>
        )}
        {error?.description && (
          <Typography variant="small" style={styles.text}>
            {error.description}
          </Typography>
        )}
      </View>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  box: {
    width: '100%',
    minHeight: 80,
    flexDirection: 'row',
    alignItems: 'center',
    padding: theme.spacing(2),
    borderRadius: theme.roundness,
    backgroundColor: palette.rose,
  },
  texts: { flex: 1, marginLeft: theme.spacing(2), gap: theme.spacing(0.5) },
  // The box keeps its colour in dark mode, and so does its text.
  text: { color: palette.midnight },
}));
