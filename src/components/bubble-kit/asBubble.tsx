import type { ComponentType } from 'react';
import { useColorMode } from '@/design-system/second';
import { colors, colorsDark } from '@/design-system/tokens';

/** Makes a row for bubbles: while it is pressed, it deepens the tint that it lies on. */
export const asBubble = <Props extends { underlayColor?: string }>(Row: ComponentType<Props>) =>
  function BubbleRow(props: Props) {
    const underlayColor = useColorMode() === 'dark' ? colorsDark.grey300 : colors.purple100;
    return <Row underlayColor={underlayColor} {...props} />;
  };
