import type { StyleProp, TextStyle } from 'react-native';
import { Icon, type RowIcon, TextRow, type TextRowProps } from '@/components/rows';
import { useTheme } from '@/design-system/first';
import { EditMediumIcon } from '@/design-system/icons';

type ValueRowProps = TextRowProps & { editIcon?: RowIcon; editIconStyle?: StyleProp<TextStyle> };

/** A detail of the customer, such as an email address, with a pen if it can be changed. */
export function ValueRow({ editIcon = EditMediumIcon, editIconStyle, ...others }: ValueRowProps) {
  const { accent } = useTheme().colors;
  const mark = others.onPress && <Icon icon={editIcon} style={[{ color: accent }, editIconStyle]} />;
  return <TextRow right={mark} {...others} />;
}
