/*
 * Draws an arrow that calls the given `onPress`. Its size of 28 and a `hitSlop` of 8 on each side
 * give 44 to touch.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable } from '@/design-system/first';
import { ArrowLeftIcon } from '@/design-system/icons';

type Props = { color?: string; onPress: () => void; style?: StyleProp<ViewStyle>; testID?: string };

/** For pages without the standard header. */
export const TransactionBackButton = ({ color, ...others }: Props) => (
  <Pressable {...others} aria-label="Go back" hitSlop={8}>
    <ArrowLeftIcon size={28} color={color} />
  </Pressable>
);
