/*
 * Shows a fixed notice beside a link icon; it doesn't read the link itself, so the landing screen
 * decides when to mount it.
 */
import { View } from 'react-native';
import { makeStyles, Typography, useTheme } from '@/design-system/first';
import { LinkIcon } from '@/design-system/icons';

/** Tells the customer that the link which opened the app waits for the login. */
export function DeepLinkText() {
  const styles = useStyles();
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      <LinkIcon width={24} height={24} color={colors.text} />
      <Typography variant="h5" style={styles.text}>
        Please log in to open this page.
      </Typography>
    </View>
  );
}

/**
 * The text may shrink, so that in large type it wraps beside the icon instead of running out of
 * the row.
 */
const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.spacing(1),
    padding: theme.spacing(2),
    borderRadius: theme.roundness,
    backgroundColor: theme.colors.background,
  },
  text: { flexShrink: 1 },
}));
