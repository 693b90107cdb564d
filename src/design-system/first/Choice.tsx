import type { ReactNode } from 'react';
import { View, type PressableProps } from 'react-native';
import { gutter, type Gutter } from './gutter';
import { makeStyles } from './makeStyles';
import { Pressable } from './Pressable';
import { Typography } from './Typography';

/** Screen readers can't reach a link inside the label. They get an accessibility action in its place. */
export type ChoiceProps = Pick<PressableProps, 'accessibilityActions' | 'onAccessibilityAction'> & {
  checked: boolean;
  onPress?: PressableProps['onPress'];
  label?: ReactNode;
  /** "flex-start" keeps the mark beside the first line of a long label. */
  align?: 'center' | 'flex-start';
  /** "button" draws a box around the whole choice. */
  mode?: 'button';
  /** Puts the mark after the label. */
  reverse?: boolean;
  disabled?: boolean;
  gutterBottom?: Gutter;
  testID?: string;
  'data-test'?: string;
};

type Props = ChoiceProps & {
  role: 'checkbox' | 'radio';
  colors: { outline: string; text: string; disabled: { text: string } };
  /** The box or circle. */
  mark: ReactNode;
};

/** A checkbox or radio button with its label, which can be pressed too. */
export function Choice({
  checked,
  label,
  align = 'center',
  mode,
  reverse = false,
  gutterBottom,
  colors,
  mark,
  ...others
}: Props) {
  const styles = useStyles({ align, reverse });
  const color = others.disabled ? colors.disabled.text : colors.text;
  return (
    <Pressable
      {...others}
      aria-checked={checked}
      style={[
        styles.choice,
        mode === 'button' && styles.button,
        mode === 'button' && checked && { borderColor: colors.outline },
        gutter(gutterBottom),
      ]}
    >
      {mark}
      <View style={styles.label}>
        {typeof label === 'string' ? <Typography style={{ color }}>{label}</Typography> : label}
      </View>
    </Pressable>
  );
}

type StyleChoice = Required<Pick<ChoiceProps, 'align' | 'reverse'>>;

const useStyles = makeStyles((theme, { align, reverse }: StyleChoice) => ({
  choice: {
    flexDirection: reverse ? 'row-reverse' : 'row',
    alignItems: align,
    gap: theme.spacing(2),
    minHeight: 44,
    paddingVertical: 10,
  },
  button: {
    padding: theme.spacing(2),
    borderWidth: 2,
    borderRadius: theme.roundness,
    borderColor: theme.input.outline,
    backgroundColor: theme.input.background,
  },
  label: { flex: 1 },
}));
