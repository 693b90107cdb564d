/*
 * Draws radio buttons whose choice is held by the owner of the group. `RadioGroup` passes its
 * value and `onChange` down through a context, and each `Radio` compares its own value with it. A
 * press reports the value, and the choice moves once the owner passes it back in. Unlike a
 * checkbox, a radio button has no default content: callers put the indicator, icon and label
 * inside, and these read the state from `OwnerContext`.
 */
import { createContext, type ComponentProps, type ReactNode, useContext } from 'react';
import { View } from 'react-native';
import { type IconProps, ThemedIcon } from '../components/Icon';
import { OwnerContext } from '../kit/parts';
import { type PressableProps, StyledPressable } from '../kit/StyledPressable';
import { states, type ThemeProps } from '../kit/styleTheme';
import { useStyled } from '../kit/useStyled';
import { ChoiceLabel } from './ChoiceLabel';
import { arrowKeys, spaceKey } from '../../keys';
import { radioGroupTheme, radioIconTheme, radioIndicatorTheme, radioTheme } from './radioThemes';

/**
 * An undefined `value` means that nothing is chosen yet, as it equals no radio button's string.
 */
type Group = { value?: string; onChange: (value: string) => void };
/**
 * With this default, a radio button outside a group is drawn as not chosen, and a press does
 * nothing.
 */
const GroupContext = createContext<Group>({ onChange: () => {} });

type RadioGroupProps = ComponentProps<typeof View> & ThemeProps<typeof radioGroupTheme> & Group;

/** Holds the value of the chosen radio button. */
export function RadioGroup({ value, onChange, ...props }: RadioGroupProps) {
  return (
    <GroupContext value={{ value, onChange }}>
      <View role="radiogroup" {...arrowKeys} {...useStyled(radioGroupTheme, props)} />
    </GroupContext>
  );
}

type RadioProps = Omit<PressableProps, 'onPress'> &
  ThemeProps<typeof radioTheme> & { value: string; children: ReactNode };

/** One of the choices of a `RadioGroup`. A press anywhere on it chooses it. */
export function Radio({ value, ...props }: RadioProps) {
  const group = useContext(GroupContext);
  // Two radio buttons with the same value would both be shown as chosen. A press on the chosen one
  // isn't filtered out, so `onChange` can get the value it already has.
  const checked = group.value === value;
  return (
    <StyledPressable
      role="radio"
      aria-checked={checked}
      {...spaceKey}
      {...props}
      onPress={() => group.onChange(value)}
      checked={checked}
      theme={radioTheme}
    />
  );
}

/** The ring of a radio button, around its `RadioIcon`. */
export function RadioIndicator(props: ComponentProps<typeof View> & ThemeProps<typeof radioIndicatorTheme>) {
  // The ring's theme has no size. It comes from the `_indicator` part of `radioTheme`, unless the
  // props set another.
  const { parts, state } = useContext(OwnerContext);
  return <View {...useStyled(radioIndicatorTheme, { ...parts['_indicator'], ...props }, state)} />;
}

/** The dot, or another drawing, in the ring of the chosen radio button. */
export function RadioIcon(props: IconProps) {
  // As with the checkbox, this is the `:checked` bit of the state, and zero means that the ring
  // stays empty.
  const isChosen = useContext(OwnerContext).state & states[':checked'];
  return isChosen ? <ThemedIcon theme={radioIconTheme} as={Dot} {...props} /> : null;
}

/**
 * `ThemedIcon` hands the colour over as a prop, as for any drawing. A plain view can only show it
 * as its background, which is set last so that `style` can't replace it. The size and the round
 * shape come with `style`.
 */
const Dot = ({ color, style }: { color?: string; style?: ComponentProps<typeof View>['style'] }) => (
  <View style={[style, { backgroundColor: color }]} />
);

export const RadioLabel = ChoiceLabel;
