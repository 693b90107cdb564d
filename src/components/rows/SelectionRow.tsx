import type { StyleProp, TextStyle } from 'react-native';
import { RingMark, TickMark } from '@/components/display';
import { spaceKey } from '@/design-system/keys';
import { ThemedIcon } from './ThemedIcon';
import { TextRow, type TextRowProps } from './TextRow';

type SelectionRowProps = TextRowProps & {
  selected?: boolean;
  selectionIconStyle?: StyleProp<TextStyle>;
};

/** A row for one option of a list. The selected option has a tick. */
export const SelectionRow = ({ selected = false, selectionIconStyle, ...others }: SelectionRowProps) => (
  <TextRow
    {...(others.onPress && { role: 'radio', 'aria-checked': selected, ...spaceKey })}
    right={<ThemedIcon icon={selected ? TickMark : RingMark} style={selectionIconStyle} />}
    {...others}
  />
);
