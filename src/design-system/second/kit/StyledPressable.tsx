/*
 * Turns the states of a press area into a style and shares that look with its children. The colour
 * mode, `checked` and `disabled` are known at render, while hover, focus and press arrive with
 * each interaction; together they form the number that `resolve` takes. The children get the same
 * look through `OwnerContext`, so they change along with the area.
 */
import type { ComponentProps } from 'react';
import { Pressable, type PressableStateCallbackType, type View } from 'react-native';
import { useColorMode } from '../environment';
import { OwnerContext } from './parts';
import { resolve, splitProps } from './resolve';
import { DARK, states, type StyleTheme } from './styleTheme';
import { TouchArea } from './TouchArea';

type Interaction = PressableStateCallbackType & { hovered?: boolean; focused?: boolean };

export type PressableProps = Omit<ComponentProps<typeof Pressable>, 'children' | 'style'> &
  Pick<ComponentProps<typeof View>, 'children' | 'style'>;

type StyledPressableProps = PressableProps & { theme: StyleTheme; checked?: boolean };

/** A press area that is styled by its states, such as pressed or disabled, as are the parts inside it. */
export function StyledPressable({ theme, checked, children, ...props }: StyledPressableProps) {
  const lasting =
    (useColorMode() === 'dark' ? DARK : 0) |
    (checked ? states[':checked'] : 0) |
    (props.disabled ? states[':disabled'] : 0);
  const rest: PressableProps = {};
  // This call also fills `rest`, so it has to come before the return. `disabled` is read from
  // `props`, not taken out of it.
  const key = splitProps(theme, props, rest);
  const lookIn = ({ hovered, focused, pressed }: Interaction) => {
    const passing =
      (hovered ? states[':hover'] : 0) | (focused ? states[':focus'] : 0) | (pressed ? states[':active'] : 0);
    return resolve(theme, props, key, lasting | passing);
  };

  return (
    <Pressable {...rest} style={(interaction) => [lookIn(interaction).style, rest.style]}>
      {(interaction) => {
        // The same state was resolved for `style` above, so this is normally a cache hit.
        const look = lookIn(interaction);
        return (
          <OwnerContext value={look}>
            <TouchArea />
            {children}
          </OwnerContext>
        );
      }}
    </Pressable>
  );
}
