/*
 * Draws the tiles of the partner grid: one for a partner, and an outline that holds its place for
 * a while. A partner's tile has two separate targets, since its body opens the partner's page and
 * its heart changes the favourite. Both kinds of tile share the styles of the frame, the padding
 * and the gaps, which keeps the grid steady when partners replace the outlines.
 */
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { Shimmer } from '@/components/loading';
import {
  DynamicValue,
  makeDynamicStyles,
  Pressable,
  surfaces,
  Typography,
  useDarkMode,
} from '@/design-system/first';
import { HeartIcon } from '@/design-system/icons';
import { colors, colorsDark } from '@/design-system/tokens';
import { RewardsRoutes } from '../routeNames';
import type { Partner } from './partners';
import { RetailerLogo } from './RetailerLogo';
import { useFavourite } from './useFavourite';

type Props = { partner: Partner; walletId: string };

/** A partner in the grid, with a heart that adds it to the favourites. */
export function RetailerItem({ partner, walletId }: Props) {
  const styles = useStyles();
  const { navigate } = useNavigation();
  const isDark = useDarkMode();
  // The heart follows the hook's value and not partner.favourite. The stored field changes only
  // when the server has answered, while a press has to show at once.
  const [favourite, toggleFavourite] = useFavourite(partner);
  const { id, name, logo, percentage } = partner;
  // The heart is a sibling of the partner's Pressable and not inside it, so a press on it doesn't
  // open the page too. It comes second, which puts it on top. With its hitSlop, its target is 4 +
  // 36 + 4 = 44 wide and high.
  return (
    <View style={styles.tile}>
      <Pressable
        testID={`RETAILER-${id}`}
        aria-label={`${percentage}% ${name}`}
        onPress={() => navigate(RewardsRoutes.RetailerDetail, { retailerId: id, walletId })}
        style={styles.partner}
      >
        <View style={styles.badge}>
          <Typography variant="bodyHighlight">{percentage}%</Typography>
        </View>
        <RetailerLogo logo={logo} iconSize={40} style={styles.logo} />
        <Typography variant="small" textAlign="center" numberOfLines={1}>
          {name}
        </Typography>
      </Pressable>
      <Pressable
        testID={`RETAILER-FAVOURITE-${id}`}
        role="switch"
        aria-checked={favourite}
        aria-label={`${name} is a favourite`}
        hitSlop={4}
        onPress={toggleFavourite}
        style={styles.heart}
      >
        <HeartIcon
          size={24}
          testID={`HEART_${favourite ? 'FILLED' : isDark ? 'EMPTY_DARK' : 'EMPTY_LIGHT'}_ICON`}
          color={favourite ? styles.filled.color : undefined}
          fill={favourite ? styles.filled.color : undefined}
        />
      </Pressable>
    </View>
  );
}

/** The outline of a partner, shown as a placeholder. */
export function SkeletonItem() {
  const styles = useStyles();
  // The three outlines stand for the badge, the logo and the name. The first is as high as the
  // badge's minHeight, 36, and the second has the logo's aspect ratio of 2.
  return (
    <View style={styles.tile}>
      <View style={styles.partner}>
        <Shimmer>
          <View style={[styles.outline, { width: 40, height: 36 }]} />
        </Shimmer>
        <Shimmer>
          <View style={[styles.outline, styles.logoOutline]} />
        </Shimmer>
        <Shimmer>
          <View style={[styles.outline, { height: 24 }]} />
        </Shimmer>
      </View>
    </View>
  );
}

/**
 * The heart's offsets equal the padding of the partner, and its height equals the badge's
 * minHeight, so both line up at the top of the tile. Change these values together.
 */
const useStyles = makeDynamicStyles((theme) => ({
  tile: {
    flex: 1,
    borderRadius: 12,
    backgroundColor: surfaces.raised,
    boxShadow: '0 1px 4px rgba(30, 10, 70, 0.14)',
  },
  partner: { gap: theme.spacing(1), padding: theme.spacing(1.5) },
  badge: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    minHeight: 36,
    paddingHorizontal: theme.spacing(1),
    borderRadius: 4,
    backgroundColor: DynamicValue(colors.apple50, colorsDark.grey300),
  },
  logo: { aspectRatio: 2 },
  heart: {
    position: 'absolute',
    top: theme.spacing(1.5),
    right: theme.spacing(1.5),
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
  },
  filled: { color: colors.rose500 },
  outline: { borderRadius: 4, backgroundColor: theme.colors.background },
  logoOutline: { aspectRatio: 2, borderRadius: 8 },
}));
