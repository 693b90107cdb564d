/*
 * Shows retailers in turn, each sliding in from the right, resting and leaving to the left. The
 * ticker counts turns on a timer and mounts a new item for each turn, and the item runs its own
 * animation once. Both rely on PACE, which keeps the animation as long as the turn.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Image, Platform, View } from 'react-native';
import { useReducedMotion } from '@/components/display';
import { makeStyles, Typography } from '@/design-system/first';
import { ShopIcon } from '@/design-system/icons';
import { colorsCommon } from '@/design-system/tokens';
import { useIsScreenInFront } from '@/design-system/useIsScreenInFront';
import { CASHBACK_SAVINGS_PERCENTAGE_MIN } from '../fees';
import type { GetCbcRetailersQuery } from '../signup.generated';

type Retailer = NonNullable<GetCbcRetailersQuery['retailers']>[number];

/**
 * Milliseconds per turn. An item takes 250 to enter, rests for 3300 - 2 * 250 = 2800 and takes 250
 * to leave, which adds up to 3300.
 */
const PACE = 3300;
const MOVE = 250;
/**
 * Distance from the centre at which an item starts and ends. It exceeds the shop window's greatest
 * width, 325 - 2 * 44 = 237, and the window clips what lies outside.
 */
const WAY = 300;

/** Shows one retailer after the other. A single one doesn't move. */
export function RetailerTicker({ retailers }: { retailers: readonly Retailer[] }) {
  const [turn, setTurn] = useState(0);
  const isInFront = useIsScreenInFront();
  const isMoving = retailers.length > 1 && isInFront;
  // The timer stops while the screen isn't in front. The turn is kept, so the ticker resumes with
  // the same retailer.
  useEffect(() => {
    if (!isMoving) return;
    const timer = setInterval(() => setTurn((last) => last + 1), PACE);
    return () => clearInterval(timer);
  }, [isMoving]);
  // The turn keeps growing and the remainder wraps it: turn 4 of 3 retailers shows index 1. The
  // list must not be empty, which RetailerOffers checks before rendering the ticker.
  const retailer = retailers[turn % retailers.length]!;
  // With reduced motion the retailers still change, but without sliding. The hook stands first so
  // that the || can't skip it.
  const isStill = useReducedMotion() || !isMoving;
  // The turn as key remounts the item, which gives it a fresh position and starts its animation
  // again.
  return <RetailerItem key={turn} retailer={retailer} isStill={isStill} />;
}

function RetailerItem({ retailer, isStill }: { retailer: Retailer; isStill: boolean }) {
  const styles = useStyles();
  const [translateX] = useState(() => new Animated.Value(isStill ? 0 : WAY));
  useEffect(() => {
    if (isStill) return;
    const move = (toValue: number, delay: number) =>
      Animated.timing(translateX, {
        toValue,
        delay,
        duration: MOVE,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: Platform.OS !== 'web',
      });
    const pass = Animated.sequence([move(0, 0), move(-WAY, PACE - 2 * MOVE)]);
    pass.start();
    return () => pass.stop();
  }, [isStill, translateX]);
  const { name, percentage, logo } = retailer;
  return (
    <Animated.View style={[styles.item, { transform: [{ translateX }] }]}>
      <View style={styles.logo}>
        {logo ? (
          <Image source={{ uri: logo }} resizeMode="contain" style={styles.picture} />
        ) : (
          <ShopIcon size={40} color={styles.icon.color} />
        )}
      </View>
      <Typography variant="h3" style={styles.ink}>
        {percentage}%
      </Typography>
      <Typography style={styles.ink}>
        at{' '}
        <Typography variant="bodyHighlight" style={styles.ink}>
          {name}
        </Typography>
      </Typography>
      <Typography variant="small" style={styles.ink}>
        ({CASHBACK_SAVINGS_PERCENTAGE_MIN}% everywhere else)
      </Typography>
    </Animated.View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  item: { alignItems: 'center' },
  logo: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    padding: spacing(0.5),
    borderRadius: spacing(1),
    backgroundColor: colorsCommon.brandWhite,
  },
  picture: { width: '100%', height: '100%' },
  icon: { color: colors.accent },
  // The window in the illustration is light in both colour modes.
  ink: { color: colorsCommon.brandPrimaryPurple },
}));
