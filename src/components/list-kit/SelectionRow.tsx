/*
 * Builds an option from a text row and a mark on its right. The caller's props are spread last, so
 * they replace these defaults.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { RingMark, TickMark } from '@/components/display';
import { Icon, TextRow, type TextRowProps } from '@/components/rows';
import { spaceKey } from '@/design-system/keys';

type SelectionRowProps = TextRowProps & {
  /**
   * Reported as aria-checked only if the row has onPress. Without that it isn't a radio button.
   */
  selected?: boolean;
  selectionIconStyle?: StyleProp<TextStyle>;
};

/** One of several options, with a tick if it is the chosen one. */
export const SelectionRow = ({ selected = false, selectionIconStyle, ...others }: SelectionRowProps) => (
  <TextRow
    {...(others.onPress && { role: 'radio', 'aria-checked': selected, ...spaceKey })}
    right={<Icon icon={selected ? TickMark : RingMark} style={selectionIconStyle} />}
    {...others}
  />
);
