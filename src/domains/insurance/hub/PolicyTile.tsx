/*
 * Draws one policy as a tile with its title, status and details. All of it is worked out from the
 * policy by the functions in policyRules, and the tile keeps no state of its own. The press is
 * left to the parent through onCTAPress, but the tile decides whether it can be pressed at all.
 */
import { View } from 'react-native';
import { DynamicValue, makeDynamicStyles, Pressable, raised, Typography } from '@/design-system/first';
import { ChevronRight01MediumIcon } from '@/design-system/icons';
import { colors, colorsDark } from '@/design-system/tokens';
import { InsuranceIcon } from '../policies/InsuranceIcon';
import {
  getDetails,
  getPolicyState,
  getStatusText,
  type InsurancePolicy,
  productInfo,
} from '../policies/policyRules';

/** The tile of a policy. */
export function PolicyTile({ policy, onCTAPress }: { policy: InsurancePolicy; onCTAPress: () => void }) {
  const styles = useStyles();
  // Without a detailsRoute the tile is disabled and has no footer, so it doesn't promise a page
  // that can't be opened.
  const { title, productClass, detailsRoute } = productInfo(policy);
  const details = getDetails(policy);
  // Only the state 'active' gives the green dot. Every other state gets the gold one, also a state
  // that is added later, while the words beside it come from getStatusText.
  const isLive = getPolicyState(policy) === 'active';
  return (
    <Pressable role="button" disabled={!detailsRoute} style={styles.tile} onPress={onCTAPress}>
      <View style={styles.row}>
        <Typography variant="h4" maxFontSizeMultiplier={1.3} style={styles.fill}>
          {title}
        </Typography>
        <InsuranceIcon productClass={productClass} />
      </View>
      <View style={styles.status}>
        <Typography variant="small">{getStatusText(policy)}</Typography>
        <View style={[styles.dot, isLive ? styles.live : styles.pending]} />
      </View>
      {details !== '' && <Typography>{details}</Typography>}
      {detailsRoute && (
        <View style={[styles.row, styles.footer]}>
          <Typography variant="small" style={styles.fill}>
            View policy details
          </Typography>
          <ChevronRight01MediumIcon size={20} />
        </View>
      )}
    </Pressable>
  );
}

/**
 * The styles are built from the whole theme because raised needs it. The dot is round because its
 * radius of 4 is half of its size of 8.
 */
const useStyles = makeDynamicStyles((theme) => {
  const { spacing } = theme;
  return {
    tile: {
      ...raised(theme),
      gap: spacing(1),
      padding: spacing(2),
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
    fill: { flex: 1 },
    status: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
    dot: { width: 8, height: 8, borderRadius: 4 },
    live: { backgroundColor: colors.apple400 },
    pending: { backgroundColor: colors.gold300 },
    footer: {
      marginTop: spacing(0.5),
      paddingTop: spacing(1.5),
      borderTopWidth: 1,
      borderTopColor: DynamicValue(colors.grey100, colorsDark.grey400),
    },
  };
});
