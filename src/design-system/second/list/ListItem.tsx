/*
 * Builds the rows of a list from the shared styled components. The row itself is pressable or a
 * plain view, depending on `onPress`, with the same theme in both cases. The texts and the
 * trailing icon inside it ask `usePart` for the styles under their part's name and spread the
 * caller's props last, so that the caller wins.
 */
import type { ComponentProps } from 'react';
import { ChevronRightMediumIcon } from '../../icons';
import { Box, type BoxProps } from '../components/Box';
import { Icon, type IconProps } from '../components/Icon';
import { Text, type TextProps } from '../components/Text';
import { usePart } from '../kit/parts';
import { type PressableProps, StyledPressable } from '../kit/StyledPressable';
import { StyledView } from '../kit/StyledView';
import { states, type ThemeProps } from '../kit/styleTheme';
import { listItemTheme } from './listThemes';

export type ListItemProps = PressableProps & ThemeProps<typeof listItemTheme>;

/** A row of a `List`. With `onPress` it is a button and shows that it is pressed. */
export function ListItem(props: ListItemProps) {
  // `role` and `showPressed` stand before the spread as defaults that a caller may override;
  // `theme` stands after it and can't be replaced.
  if (props.onPress) return <StyledPressable role="button" showPressed {...props} theme={listItemTheme} />;
  // `disabled` isn't handed to the view but becomes the state 16, which selects the `:disabled`
  // styles of the theme.
  const { disabled, ...row } = props as ComponentProps<typeof StyledView> & { disabled?: boolean };
  return <StyledView {...row} theme={listItemTheme} state={disabled ? states[':disabled'] : 0} />;
}

/** The middle of the row, which takes the room that is left. */
export function ListItemContent(props: BoxProps) {
  return <Box flex={1} justifyContent="center" {...props} />;
}

export function ListItemText(props: TextProps) {
  return <Text {...usePart('_text')} {...props} />;
}

export function ListItemSupportingText(props: TextProps) {
  return <Text size="sm" {...usePart('_supportingText')} {...props} />;
}

export function ListItemTrailingContent(props: BoxProps) {
  return <Box flexDirection="row" alignItems="center" gap="$2" {...props} />;
}

export function ListItemTrailingIcon(props: IconProps) {
  // Three layers, weakest first: the defaults here, the part's styles, the caller's props.
  return <Icon as={ChevronRightMediumIcon} size="xl" {...usePart('_trailingIcon')} {...props} />;
}
