// For screens made of texts and boxes: styles are properties (`p="$4"`, `_dark`), and few need a sheet. Buttons and
// notices look the same in both kits, so that a screen takes those of its kit.
// The bottom sheet has an index of its own, `./sheet`, since it weighs more than all of this.

export { SecondGenerationProvider } from './SecondGenerationProvider';
export { useColorMode } from './environment';
export { createStyleSheet, useStyles } from './styleSheet';
export { useToken } from './tokens';
export { darkTheme, lightTheme, type Theme } from './theme';
export { baseUIConfig, componentsConfig, config } from './config';

export { Badge, type BadgeProps, BadgeText } from './components/Badge';
export { Box, type BoxProps, Box as View } from './components/Box';
export { Heading, type HeadingProps } from './components/Heading';
export { Icon, Icon as BadgeIcon, Icon as ButtonIcon, type IconProps } from './components/Icon';
export { Image, type ImageProps } from './components/Image';
export { Pressable, type PressableProps } from './components/Pressable';
export { ScrollView } from './components/ScrollView';
export { Spinner, type SpinnerProps } from './components/Spinner';
export { Center, HStack, VStack } from './components/stacks';
export { Text, type TextProps } from './components/Text';

export { Button, type ButtonProps, ButtonSpinner, ButtonText } from './button/Button';
export { ButtonGroup } from './button/ButtonGroup';
export { IconButton, type IconButtonProps } from './button/IconButton';

export { Alert, type AlertProps } from './alert/Alert';
export {
  AlertCloseButton,
  AlertCloseButtonIcon,
  AlertIcon,
  AlertIconButton,
  AlertIconButtonChevron,
  AlertLink,
  AlertLinkChevron,
  AlertLinkText,
  AlertText,
  AlertTitle,
} from './alert/alertParts';

export {
  Checkbox,
  CheckboxGroup,
  CheckboxIcon,
  CheckboxIndicator,
  CheckboxLabel,
  type CheckboxProps,
} from './choice/Checkbox';
export { Radio, RadioGroup, RadioIcon, RadioIndicator, RadioLabel, type RadioProps } from './choice/Radio';

export { List, ListHeading } from './list/List';
export {
  ListItem,
  ListItemContent,
  type ListItemProps,
  ListItemSupportingText,
  ListItemText,
  ListItemTrailingContent,
  ListItemTrailingIcon,
} from './list/ListItem';
