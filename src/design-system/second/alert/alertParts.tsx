/*
 * These are the pieces that go inside an alert: its icon, texts, links and buttons. The icon and
 * the texts build their props in layers: the fixed alert style first, then what `usePart` gives
 * for `_icon` or `_text`, then the caller's own props, so that a later layer wins. The links and
 * buttons take their layout from here instead, on a plain `Pressable`, and callers can override
 * that too.
 */
import {
  ChevronRightMediumIcon,
  ChevronRightSmallIcon,
  CloseSmallIcon,
  InformationMediumContainedIcon,
} from '../../icons';
import { Icon, type IconProps } from '../components/Icon';
import { Pressable, type PressableProps } from '../components/Pressable';
import { Text, type TextProps } from '../components/Text';
import { usePart } from '../kit/parts';
import { TouchArea } from '../kit/TouchArea';
import { alertIconStyle, alertTextStyle, square } from './alertTheme';

// The surrounding alert sets the colour of all its parts, and the drawing of `AlertIcon`.

export function AlertIcon(props: IconProps) {
  // `InformationMediumContainedIcon` is only the fallback. In a `success` alert the `_icon` part
  // carries the tick, which replaces it, and an `as` prop replaces both.
  return <Icon as={InformationMediumContainedIcon} {...alertIconStyle} {...usePart('_icon')} {...props} />;
}

export function AlertText(props: TextProps) {
  return <Text {...alertTextStyle} {...usePart('_text')} {...props} />;
}

export function AlertTitle(props: TextProps) {
  return <AlertText highlight {...props} />;
}

export const AlertLinkText = AlertTitle;

type ButtonProps = Omit<PressableProps, 'style'>;

export function AlertLink({ children, ...props }: ButtonProps) {
  return (
    <Pressable role="link" flexDirection="row" alignItems="center" gap="$1" {...props}>
      <TouchArea />
      {children}
    </Pressable>
  );
}

export function AlertLinkChevron(props: IconProps) {
  return <Icon as={ChevronRightSmallIcon} {...square(16)} alignSelf="center" {...props} />;
}

export function AlertIconButton({ children, ...props }: ButtonProps) {
  return (
    <Pressable role="button" {...square(24)} alignItems="center" justifyContent="center" {...props}>
      <TouchArea />
      {children}
    </Pressable>
  );
}

export function AlertIconButtonChevron(props: IconProps) {
  return <Icon as={ChevronRightMediumIcon} {...square(24)} alignSelf="center" {...props} />;
}

export function AlertCloseButton(props: ButtonProps) {
  // The content is usually just a drawing, so the label gives screen readers a name. `flex-start`
  // overrides the centring of the alert's row and keeps the button at the top when the text wraps.
  return <AlertIconButton accessibilityLabel="Close" alignSelf="flex-start" {...props} />;
}

export function AlertCloseButtonIcon(props: IconProps) {
  return <Icon as={CloseSmallIcon} {...square(16)} alignSelf="center" {...props} />;
}
