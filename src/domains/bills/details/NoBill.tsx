/*
 * Tells the customer that the full bill isn't ready. It brings no navigation container, so the
 * screen around it must supply the title.
 */
import { View } from 'react-native';
import { makeStyles, Typography } from '@/design-system/first';
import { BillIllustration } from '@/design-system/illustrations';

export function NoBill() {
  const styles = useStyles();
  return (
    <View style={styles.middle}>
      <BillIllustration style={styles.picture} />
      <Typography textAlign="center">Sorry, we're still working on getting your full bill ready.</Typography>
      <Typography textAlign="center">Please check again later.</Typography>
    </View>
  );
}

/**
 * Growing to the parent's height is what lets justifyContent centre the content vertically.
 */
const useStyles = makeStyles(({ spacing }) => ({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', margin: spacing(2) },
  picture: { marginBottom: spacing(3) },
}));
