/*
 * Draws a box with a reminder, a link to more details and a button to close it. It keeps no state
 * of its own: the close button only calls `onDismiss`, and the banner stays until the parent stops
 * rendering it.
 */
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { DynamicValue, IconButton, makeDynamicStyles, TextLink, Typography } from '@/design-system/first';
import { CloseMediumIcon } from '@/design-system/icons';
import { ShopsIllustration } from '@/design-system/illustrations';
import { colors, colorsDark } from '@/design-system/tokens';
import { RewardsRoutes } from '../routeNames';

/** Reminds the customer that payments at other shops earn cashback too. */
export function OnePercentBanner({ onDismiss }: { onDismiss: () => void }) {
  const styles = useStyles();
  const { navigate } = useNavigation();
  return (
    <View style={styles.box}>
      <View style={styles.art}>
        <ShopsIllustration width={120} height={90} />
      </View>
      <View style={styles.text}>
        <Typography>Remember, you can still earn 1% cashback everywhere else you shop!</Typography>
        <TextLink variant="bodyHighlight" onPress={() => navigate(RewardsRoutes.RetailersModal)}>
          Find out more
        </TextLink>
      </View>
      <View style={styles.close}>
        <IconButton icon={CloseMediumIcon} label="Close" onPress={onDismiss} />
      </View>
    </View>
  );
}

/**
 * The picture sits partly outside the right and bottom edges, and `overflow` cuts it off there.
 * The text takes up 75% of the width to leave room for it. The close button comes last in the
 * markup, so it lies above the text where they overlap.
 */
const useStyles = makeDynamicStyles((theme) => ({
  box: {
    overflow: 'hidden',
    minHeight: 134,
    margin: theme.spacing(2),
    padding: theme.spacing(2),
    borderRadius: 12,
    backgroundColor: DynamicValue(colors.cyan75, colorsDark.cyan200),
  },
  art: { position: 'absolute', right: -24, bottom: -18 },
  text: { justifyContent: 'space-between', flexGrow: 1, gap: theme.spacing(1), width: '75%' },
  close: { position: 'absolute', top: 0, right: 0 },
}));
