import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable } from '@/design-system/first';
import { ArrowLeftIcon } from '@/design-system/icons';

type Props = { color?: string; onPress: () => void; style?: StyleProp<ViewStyle>; testID?: string };

/** For pages that have no header of the usual kind. */
export const BackButton = ({ color, ...others }: Props) => (
  <Pressable {...others} aria-label="Go back" hitSlop={8}>
    <ArrowLeftIcon size={28} color={color} />
  </Pressable>
);
