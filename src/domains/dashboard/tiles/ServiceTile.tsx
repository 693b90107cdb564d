/*
 * Draws one service as a pressable tile, with its icon and title on top, an optional state below
 * them and a link at the foot. While loading, a shimmering block takes its place. The status
 * decides between a solid and a dashed frame and gives the colour of the dot, while the text of
 * the state comes separately.
 */
import { View } from 'react-native';
import { ServiceStatus } from '@/core/graphql/schema.generated';
import { Shimmer } from '@/components/loading';
import { DynamicValue, makeDynamicStyles, Pressable, Typography, raised } from '@/design-system/first';
import { ChevronRight01MediumIcon } from '@/design-system/icons';
import { colors, colorsDark } from '@/design-system/tokens';
import { useIsNarrow } from '../useIsNarrow';
import { ServiceIcon, type ServiceLook } from './ServiceIcon';

/**
 * The full height, also the threshold for a low tile: anything less centres the content of the
 * body.
 */
const HEIGHT = 156;

/**
 * A status that is not listed leaves the dot without a colour, so it takes up its room but can't
 * be seen.
 */
const dots: Partial<Record<ServiceStatus, string>> = {
  [ServiceStatus.InProgress]: colors.gold300,
  [ServiceStatus.Live]: colors.apple400,
};

type Props = ServiceLook & {
  title: string;
  /** The label of the link, such as "Submit a reading". */
  CTALabel?: string;
  /**
   * Runs on a press anywhere on the tile, not just on the link.
   */
  onCTAPress: () => void;
  status?: ServiceStatus;
  /** The state of a new service, such as "On its way". */
  displayStatus?: string;
  /**
   * A minimum, so large type can still make the tile taller.
   */
  height?: number;
  /**
   * True unless given, so a caller that leaves it out gets the placeholder for good.
   */
  loading?: boolean;
  testID?: string;
};

export function ServiceTile({
  title,
  Icon,
  iconBackgroundColor,
  iconColor,
  CTALabel,
  onCTAPress,
  status,
  displayStatus,
  height = HEIGHT,
  loading = true,
  testID,
}: Props) {
  const styles = useStyles();
  // Large type counts like a small window: a width of 390 at a font scale of 1.2 leaves 325, which
  // is below 350, so the icon moves above the title.
  const isNarrow = useIsNarrow(350);
  // Comes after the hooks, which must run in the same order on each render. The placeholder has no
  // test ID and can't be pressed, so finding a tile by its ID means that loading is over.
  if (loading) {
    return (
      <View style={styles.place}>
        <Shimmer>
          <View style={styles.shadow} />
        </Shimmer>
      </View>
    );
  }
  // An undefined status counts as taken, so after a failed query the tiles have the solid frame
  // and do not look like offers.
  const isTaken = status !== ServiceStatus.None && status !== ServiceStatus.Ended;
  return (
    <Pressable
      testID={testID}
      onPress={onCTAPress}
      style={[styles.place, isTaken ? styles.taken : styles.notTaken, { minHeight: height }]}
    >
      <View style={[styles.body, height < HEIGHT && styles.titleAlone]}>
        <View style={[styles.heading, isNarrow && styles.narrow]}>
          <ServiceIcon Icon={Icon} iconBackgroundColor={iconBackgroundColor} iconColor={iconColor} />
          <Typography variant="h5" maxFontSizeMultiplier={1.3} style={styles.title}>
            {title}
          </Typography>
        </View>
        {displayStatus ? (
          <View style={styles.status}>
            <Typography variant="small" style={styles.label}>
              {displayStatus}{' '}
            </Typography>
            <View style={[styles.dot, { backgroundColor: status && dots[status] }]} />
          </View>
        ) : null}
      </View>
      <View style={styles.action}>
        <Typography variant="small" style={styles.label}>
          {CTALabel}
        </Typography>
        <ChevronRight01MediumIcon size={20} color={styles.chevron.color} />
      </View>
    </Pressable>
  );
}

/**
 * With a basis of 40%, two tiles and their gap fit in a row, but a third would need 120% and
 * wraps. Growing then fills the rest of the row.
 */
const useStyles = makeDynamicStyles((theme) => ({
  // Two tiles in a row at any width.
  place: { flexGrow: 1, flexBasis: '40%' },
  // Makes up for the thicker border of the other tiles.
  taken: { ...raised(theme), padding: 1 },
  notTaken: {
    borderRadius: theme.spacing(2),
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: DynamicValue(colors.grey100, colors.grey600),
  },
  shadow: { height: HEIGHT, borderRadius: theme.spacing(2), opacity: 0.5, backgroundColor: colors.grey500 },
  body: { flexGrow: 1, padding: theme.spacing(1.5), gap: theme.spacing(1) },
  // A low tile has no state below its title.
  titleAlone: { justifyContent: 'center' },
  heading: { flexDirection: 'row', alignItems: 'center', gap: theme.spacing(1) },
  narrow: { flexDirection: 'column', alignItems: 'flex-start' },
  title: { flexShrink: 1 },
  status: { flexDirection: 'row', alignItems: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4 },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: theme.spacing(5.5),
    paddingHorizontal: theme.spacing(1.5),
    borderTopWidth: 1,
    borderTopColor: DynamicValue(colors.grey75, colorsDark.grey200),
  },
  label: { flexShrink: 1 },
  chevron: { color: DynamicValue(colors.cyan400, colorsDark.cyan800) },
}));
