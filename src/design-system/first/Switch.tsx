/*
 * Draws a switch whose thumb and track colour both follow one animated number, 0 for off and 1 for
 * on. The caller owns `isChecked`: a press only reports the opposite value, and the switch moves
 * once the new prop arrives.
 */
import { useEffect, useState, type ComponentProps } from 'react';
import { Animated } from 'react-native';
import { makeStyles } from './makeStyles';
import { Pressable } from './Pressable';

type Props = Omit<ComponentProps<typeof Pressable>, 'children' | 'onPress' | 'style'> & {
  isChecked: boolean;
  /** Called with the new position. */
  onToggle?: (isChecked: boolean) => void;
  /** The height. */
  size?: number;
};

export function Switch({ isChecked, onToggle, size = 30, ...others }: Props) {
  const styles = useStyles({ size, disabled: Boolean(others.disabled) });
  // Kept in state so that later renders use the same animated value. It starts at the current
  // position, so a switch that is on from the start doesn't slide.
  const [position] = useState(() => new Animated.Value(Number(isChecked)));
  useEffect(() => {
    // The native driver can't animate a background colour, so this runs in JavaScript.
    Animated.timing(position, { toValue: Number(isChecked), duration: 150, useNativeDriver: false }).start();
  }, [isChecked, position]);

  // At size 30 the track is 51 wide and the thumb 26. It moves by 21, from 2 to 23, and ends 2
  // points before the right edge.
  const translateX = position.interpolate({
    inputRange: [0, 1],
    outputRange: [0, styles.track.width - size],
  });
  const backgroundColor = position.interpolate({
    inputRange: [0, 1],
    outputRange: [styles.off.backgroundColor, styles.on.backgroundColor],
  });
  return (
    <Pressable
      role="switch"
      aria-checked={isChecked}
      {...others}
      style={styles.area}
      onPress={() => onToggle?.(!isChecked)}
    >
      <Animated.View style={[styles.track, { backgroundColor }]}>
        <Animated.View style={[styles.thumb, { transform: [{ translateX }] }]} />
      </Animated.View>
    </Pressable>
  );
}

type StyleChoice = { size: number; disabled: boolean };

const useStyles = makeStyles((theme, { size, disabled }: StyleChoice) => ({
  area: { justifyContent: 'center', minHeight: 44, opacity: disabled ? theme.opacity : 1 },
  track: { width: size * 1.7, height: size, padding: 2, borderRadius: size / 2 },
  off: { backgroundColor: theme.switch.background.disabled },
  on: { backgroundColor: theme.switch.background.enabled },
  thumb: {
    width: size - 4,
    height: size - 4,
    borderRadius: size / 2,
    backgroundColor: '#ffffff',
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.3)',
  },
}));
