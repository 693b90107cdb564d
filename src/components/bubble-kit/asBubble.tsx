import type { ComponentType } from 'react';
import { useColorMode } from '@/design-system/second';
import { colors, colorsDark } from '@/design-system/tokens';

/** Makes a row for tinted containers: pressed, it shows a deeper shade of the tint. */
export const asBubble = <Props extends { underlayColor?: string }>(Row: ComponentType<Props>) =>
  function BubbleRow(props: Props) {
    const underlayColor = useColorMode() === 'dark' ? colorsDark.grey300 : colors.purple100;
    return <Row underlayColor={underlayColor} {...props} />;
  };
