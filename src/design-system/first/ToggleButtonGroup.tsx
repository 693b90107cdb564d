/*
 * Lets the user choose one of several values, with the chosen one owned by the caller. The group
 * puts `value` and `onChange` in a context, and each button inside compares its own value with it
 * and reports a press. The buttons therefore need no props from the group and may sit at any
 * depth.
 */
import { createContext, useContext, useMemo, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { arrowKeys } from '../keys';
import { gutter, type Gutter } from './gutter';
import { makeStyles } from './makeStyles';
import { Pressable } from './Pressable';
import { Typography } from './Typography';

type Value = string | number;
/**
 * A parameter of type `never` lets a group of any value type store its callback here. The button
 * has to cast its value in return, so the compiler doesn't check that both use the same type.
 */
type Choice = { value?: Value; onChange: (value: never) => void };

/**
 * A button outside a group is never active, and its press does nothing.
 */
const ChoiceContext = createContext<Choice>({ onChange: () => {} });

type GroupProps<V> = {
  value: V;
  onChange: (value: V) => void;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The style of the track that the buttons lie on. */
  toggleGroupStyle?: StyleProp<ViewStyle>;
  gutterBottom?: Gutter;
};

/** A few options side by side, one of which is chosen. */
export function ToggleButtonGroup<V extends Value>({
  value,
  onChange,
  children,
  style,
  toggleGroupStyle,
  gutterBottom,
}: GroupProps<V>) {
  // Only `track` is used here, and it doesn't depend on `active`.
  const styles = useStyles({ active: false });
  // Keeps the same object while both members are unchanged, so that the context doesn't render the
  // buttons again for nothing.
  const choice = useMemo(() => ({ value, onChange }), [value, onChange]);
  return (
    <View role="radiogroup" {...arrowKeys} style={[gutter(gutterBottom), style]}>
      <View style={[styles.track, toggleGroupStyle]}>
        <ChoiceContext value={choice}>{children}</ChoiceContext>
      </View>
    </View>
  );
}

type ButtonProps = { value: Value; children: ReactNode; testID?: string };

export function ToggleButton({ value, children, testID }: ButtonProps) {
  const choice = useContext(ChoiceContext);
  // A strict comparison: 0 can be chosen, and the text "0" doesn't match it.
  const active = choice.value === value;
  const styles = useStyles({ active });
  return (
    <Pressable
      role="radio"
      aria-checked={active}
      testID={testID}
      style={styles.button}
      onPress={() => choice.onChange(value as never)}
    >
      <Typography
        variant="smallHighlight"
        maxFontSizeMultiplier={1.5}
        textAlign="center"
        style={styles.label}
      >
        {children}
      </Typography>
    </Pressable>
  );
}

const useStyles = makeStyles(({ dark, toggleButtonGroup: group }, { active }: { active: boolean }) => ({
  track: { flexDirection: 'row', padding: 2, borderRadius: 24, backgroundColor: group.background },
  button: {
    flex: 1,
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 8,
    borderRadius: 22,
    backgroundColor: active ? group.indicator.background : undefined,
  },
  // White can't be read on the light theme's indicator.
  label: { color: active && dark ? group.active.text : group.text },
}));
