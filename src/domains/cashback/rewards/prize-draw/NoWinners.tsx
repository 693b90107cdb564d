/*
 * Shows an icon and a short text in place of an empty list of winners.
 */
import { View } from 'react-native';
import { DynamicValue, makeDynamicStyles, Typography } from '@/design-system/first';
import { InformationLargeContainedIcon } from '@/design-system/icons';
import { colors, colorsDark } from '@/design-system/tokens';

/**
 * The lists of daily and of top winners pass their own text and test ID, so that tests can tell
 * the two empty states apart.
 */
export function NoWinners({ testID, children }: { testID: string; children: string }) {
  const styles = useStyles();
  return (
    <View testID={testID} style={styles.empty}>
      <InformationLargeContainedIcon size={48} color={styles.muted.color} />
      <Typography variant="small" style={styles.muted}>
        {children}
      </Typography>
    </View>
  );
}

/**
 * The muted colour serves both the text and the icon, which takes it as a prop.
 */
const useStyles = makeDynamicStyles((theme) => ({
  empty: { alignItems: 'center', gap: theme.spacing(1), padding: theme.spacing(3) },
  muted: { color: DynamicValue(colors.grey600, colorsDark.grey600) },
}));
