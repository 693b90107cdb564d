/*
 * Puts a mark at the right end of a text row when the row has a press handler, and leaves the rest
 * to `TextRow`. The mark has the theme's accent colour, and fades with the theme's opacity when
 * the row is disabled.
 */
import type { ComponentType } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { useDynamicValue, useTheme } from '@/design-system/first';
import { ChevronRightSmallIcon } from '@/design-system/icons';
import type { RowIcon } from './ThemedIcon';
import { TextRow, type TextRowProps } from './TextRow';

type ChevronProps = {
  color?: string;
  width?: number;
  height?: number;
  title?: string;
  style?: StyleProp<TextStyle>;
};

export type NavigateRowProps = TextRowProps & {
  /** Replaces the default chevron. */
  chevron?: RowIcon;
  chevronStyle?: StyleProp<TextStyle>;
  chevronProps?: ChevronProps;
};

/** A row that opens another screen. It has a chevron if it can be pressed. */
export function NavigateRow({
  chevron = ChevronRightSmallIcon,
  chevronStyle,
  chevronProps,
  ...others
}: NavigateRowProps) {
  const { colors, opacity } = useTheme();
  const Chevron = useDynamicValue(chevron) as ComponentType<ChevronProps>;
  const style = { color: colors.accent, opacity: others.disabled ? opacity : 1 };
  const mark = others.onPress && <Chevron style={[style, chevronStyle]} {...chevronProps} />;
  // `others` comes last, so a `right` from the caller replaces the chevron.
  return <TextRow right={mark} {...others} />;
}
