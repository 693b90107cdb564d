/*
 * Draws a pressable with an optional icon before its label, styled by `buttonTheme`. The label and
 * the spinner read `_text` and `_spinner` from the surrounding button, so their colour follows its
 * scheme, while props of their own win. The `theme` comes after the caller's props and can't be
 * replaced, but the `role` can.
 */
import { type ComponentProps, isValidElement, type ReactElement, type ReactNode } from 'react';
import { useBusyAnnouncement } from '../../LiveText';
import { Icon } from '../components/Icon';
import { Spinner } from '../components/Spinner';
import { Text, type TextProps } from '../components/Text';
import { textIn } from '../components/textIn';
import { usePart } from '../kit/parts';
import { type PressableProps, StyledPressable } from '../kit/StyledPressable';
import type { Drawing, ThemeProps } from '../kit/styleTheme';
import { buttonTheme } from './buttonTheme';

type ButtonProps = Omit<PressableProps, 'children'> &
  ThemeProps<typeof buttonTheme> & {
    /** The label: a text, or parts such as `ButtonText` and `ButtonSpinner`. */
    children: ReactNode;
    /**
     * An element is rendered as it is. A drawing is wrapped in `Icon`, which takes its size and
     * colour from the button.
     */
    icon?: Drawing | ReactElement;
  };

export function Button({ icon, children, ...props }: ButtonProps) {
  useBusyAnnouncement(children, Boolean(props.disabled));
  return (
    <StyledPressable role="button" {...props} theme={buttonTheme}>
      {isValidElement(icon) ? icon : icon && <Icon as={icon} />}
      {textIn(ButtonText, children)}
    </StyledPressable>
  );
}

export function ButtonText(props: TextProps) {
  return <Text {...usePart('_text')} {...props} />;
}

export function ButtonSpinner(props: ComponentProps<typeof Spinner>) {
  // The negative margin makes the spinner count 4 points less in the height of the button, 2 above
  // and 2 below.
  return <Spinner my={-2} {...usePart('_spinner')} {...props} />;
}
