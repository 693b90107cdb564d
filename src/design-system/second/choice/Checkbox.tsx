/*
 * Draws a checkbox that works alone or in a group, and keeps no state of its own. Alone, it shows
 * its `checked` prop and reports the opposite on a press. In a group, the list of values decides,
 * and a press also reports a new list. The owner has to pass the new value back in before the box
 * changes. The indicator, icon and label read the resulting state from `OwnerContext`.
 */
import { createContext, type ComponentProps, type ReactNode, useContext } from 'react';
import { View } from 'react-native';
import { TickSmallIcon } from '../../icons';
import { type IconProps, ThemedIcon } from '../components/Icon';
import { OwnerContext } from '../kit/parts';
import { type PressableProps, StyledPressable } from '../kit/StyledPressable';
import { states, type ThemeProps } from '../kit/styleTheme';
import { useStyled } from '../kit/useStyled';
import {
  checkboxGroupTheme,
  checkboxIconTheme,
  checkboxIndicatorTheme,
  checkboxTheme,
} from './checkboxThemes';
import { ChoiceLabel } from './ChoiceLabel';
import { spaceKey } from '../../keys';

/**
 * The list is read-only here. `onChange` gets a new array, which the owner of the group stores.
 */
type Group = { value: readonly string[]; onChange: (value: string[]) => void };
/**
 * `null` means that there is no group around the box, which then falls back on its own `checked`
 * prop.
 */
const GroupContext = createContext<Group | null>(null);

type CheckboxGroupProps = ComponentProps<typeof View> & ThemeProps<typeof checkboxGroupTheme> & Group;

/** Holds the values of the ticked boxes inside it. */
export function CheckboxGroup({ value, onChange, ...props }: CheckboxGroupProps) {
  return (
    <GroupContext value={{ value, onChange }}>
      <View role="group" {...useStyled(checkboxGroupTheme, props)} />
    </GroupContext>
  );
}

type CheckboxProps = Omit<PressableProps, 'children' | 'onPress'> &
  ThemeProps<typeof checkboxTheme> & {
    /**
     * Ignored inside a group. Left out, it counts as not ticked.
     */
    checked?: boolean;
    /**
     * Gets the new state. In a group it is called too, before the `onChange` of the group.
     */
    onChange?: (checked: boolean) => void;
    label?: ReactNode;
    /** Names the box in a group, which then holds its state. */
    value?: string;
    /** Parts to show in place of the box with its label. */
    children?: ReactNode;
  };

export function Checkbox({
  label,
  value = '',
  checked: isTicked,
  onChange,
  children,
  ...props
}: CheckboxProps) {
  const group = useContext(GroupContext);
  const checked = group ? group.value.includes(value) : !!isTicked;
  const change = () => {
    onChange?.(!checked);
    // With `['a', 'b']`, a press on `b` gives `['a']`, and a press on `c` gives `['a', 'b', 'c']`.
    // The values are thus in the order of ticking, not of display.
    group?.onChange(checked ? group.value.filter((other) => other !== value) : [...group.value, value]);
  };
  // `onPress`, `checked` and `theme` come after the caller's props, so these can't cut the link
  // between a press, the state and the look.
  return (
    <StyledPressable
      role="checkbox"
      aria-checked={checked}
      {...spaceKey}
      {...props}
      onPress={change}
      checked={checked}
      theme={checkboxTheme}
    >
      {children ?? (
        <>
          <CheckboxIndicator>
            <CheckboxIcon />
          </CheckboxIndicator>
          <CheckboxLabel>{label}</CheckboxLabel>
        </>
      )}
    </StyledPressable>
  );
}

export function CheckboxIndicator(
  props: ComponentProps<typeof View> & ThemeProps<typeof checkboxIndicatorTheme>,
) {
  // The indicator isn't pressed itself, so it takes the state of the whole checkbox for its
  // `:checked` and `:disabled` styles.
  return <View {...useStyled(checkboxIndicatorTheme, props, useContext(OwnerContext).state)} />;
}

export function CheckboxIcon(props: IconProps) {
  // The state is a set of bits. The mask leaves a number other than zero only when the box is
  // ticked; otherwise no icon is drawn.
  const isChecked = useContext(OwnerContext).state & states[':checked'];
  return isChecked ? <ThemedIcon theme={checkboxIconTheme} as={TickSmallIcon} {...props} /> : null;
}

export const CheckboxLabel = ChoiceLabel;
