/*
 * Draws the bell that leads to the notification centre, with a counter on it. Its flag is the one
 * that Notifications reads: when it is off, the bell is gone and Home lists the centre's cards
 * itself.
 */
import { View } from 'react-native';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { useNavigation } from '@/core/navigation';
import { makeStyles, Pressable, Typography } from '@/design-system/first';
import { BellIcon } from '@/design-system/icons';
import { colors, colorsCommon } from '@/design-system/tokens';
import { useBrazeContentCards } from '../content-cards/useBrazeContentCards';
import { DashboardRoutes } from '../routeNames';

export const TEST = { BELL: 'notification-bell' };

/** Opens the notification centre, and shows the number of its cards. */
export function NotificationBellButton() {
  const styles = useStyles();
  const { navigate } = useNavigation();
  const isShown = useBooleanFlagValue(FeatureId.SERVICE_DASHBOARD_AND_HOME_PAGE, false);
  const { length } = useBrazeContentCards().notificationCentreCards;
  // Must stay below all the hooks, since the flag can change between two renders and React needs
  // the same hooks in each.
  if (!isShown) return null;
  // Three cards give the label "Notifications, 3" and a counter; with none, both the number and
  // the counter are left out.
  return (
    <Pressable
      testID={TEST.BELL}
      aria-label={length > 0 ? `Notifications, ${length}` : 'Notifications'}
      hitSlop={10}
      onPress={() => navigate(DashboardRoutes.NotificationCenter)}
      style={styles.bell}
    >
      <BellIcon color={colors.cyan400} />
      {length > 0 && <CounterIcon count={length} />}
    </Pressable>
  );
}

/**
 * The number doesn't grow with the phone's text size, because the counter around it has a fixed
 * height.
 */
function CounterIcon({ count }: { count: number }) {
  const styles = useStyles();
  return (
    <View style={styles.counter}>
      <Typography variant="smallHighlight" maxFontSizeMultiplier={1} style={styles.count}>
        {count}
      </Typography>
    </View>
  );
}

/**
 * The radius of 9 is half the height of 18, so a single digit sits in a circle, and a longer
 * number widens it to a pill.
 */
const useStyles = makeStyles(({ spacing }) => ({
  bell: { marginRight: spacing(1) },
  counter: {
    position: 'absolute',
    top: -5,
    right: -5,
    minWidth: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 9,
    backgroundColor: colors.red600,
  },
  count: { fontSize: 12, lineHeight: 18, color: colorsCommon.brandWhite },
}));
