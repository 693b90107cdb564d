/*
 * Draws a round border with one part in another colour and has Moving rotate it.
 */
import { DynamicValue, makeDynamicStyles } from '@/design-system/first';
import { colors, colorsCommon, colorsDark } from '@/design-system/tokens';
import type { Motion } from './motion';
import { Moving } from './Moving';

/**
 * A moment of 0.25 gives 90deg. At 1 the angle is 360deg, which looks like 0, so the next round
 * starts without a jump.
 */
const turn: Motion = { duration: 900, property: 'rotate', at: (moment) => `${moment * 360}deg` };

/** A ring that turns. */
export function LoadingRing() {
  const styles = useStyles();
  return <Moving motion={turn} style={styles.ring} aria-hidden />;
}

/**
 * The radius is half of the width, which makes a circle. The different top colour is what makes
 * the turning visible.
 */
const useStyles = makeDynamicStyles(() => ({
  ring: {
    width: 48,
    height: 48,
    borderRadius: 24,
    borderWidth: 5,
    borderColor: DynamicValue(colors.purple100, colorsDark.grey500),
    borderTopColor: DynamicValue(colorsCommon.brandPrimaryPurple, colorsCommon.brandWhite),
  },
}));
