/*
 * A single animated value drives the whole picture: 0 shows both cards and 1 shows one. The effect
 * moves it whenever isOneCard changes, and the styles derive opacity and offsets from it.
 */
import { useEffect, useState } from 'react';
import { Animated, Platform, View } from 'react-native';
import { useReducedMotion } from '@/components/display';
import { makeStyles } from '@/design-system/first';
import { CardBehindIllustration, CardWithStickerIllustration } from '@/design-system/illustrations';

/** Shows two cards until one is chosen. Then the card behind fades out, and the other one moves to the centre. */
export function ActivationPicture({ isOneCard }: { isOneCard: boolean }) {
  const styles = useStyles();
  const isStill = useReducedMotion();
  // Starting at the end value means that a picture opened with one card doesn't animate.
  const [progress] = useState(() => new Animated.Value(isOneCard ? 1 : 0));
  useEffect(() => {
    // The native driver handles opacity and transforms but not layout, so keep left and top out of
    // the animation.
    const motion = Animated.timing(progress, {
      toValue: isOneCard ? 1 : 0,
      duration: isStill ? 0 : 500,
      useNativeDriver: Platform.OS !== 'web',
    });
    motion.start();
    // Stops a running animation before the next one starts from wherever the value is.
    return () => motion.stop();
  }, [progress, isOneCard, isStill]);
  // Halfway, move(-50) gives -25. The front card ends at left 20, top 15.
  const move = (to: number) => progress.interpolate({ inputRange: [0, 1], outputRange: [0, to] });
  return (
    <View style={styles.picture}>
      <Animated.View
        style={[
          styles.behind,
          {
            opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }),
            transform: [{ translateX: move(-50) }],
          },
        ]}
      >
        <CardBehindIllustration />
      </Animated.View>
      <Animated.View
        style={[styles.front, { transform: [{ translateX: move(-20) }, { translateY: move(-15) }] }]}
      >
        <CardWithStickerIllustration />
      </Animated.View>
    </View>
  );
}

const useStyles = makeStyles(() => ({
  picture: { alignSelf: 'center', width: 150, height: 112 },
  behind: { position: 'absolute', top: 0, left: 0 },
  front: { position: 'absolute', top: 30, left: 40 },
}));
