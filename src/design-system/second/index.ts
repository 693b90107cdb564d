// Only for screens and components that use this kit already: a new screen takes `design-system/first`. It is kept because
// screens of nearly every domain, and the shared rows, lists and error screen, are built with it.
// The bottom sheet has an index of its own, `./sheet`, since it is larger than everything here.

export { SecondGenerationProvider } from './SecondGenerationProvider';
export { useColorMode } from './environment';
export { createStyleSheet, useStyles } from './styleSheet';
export { useToken } from './tokens';
export { darkTheme, lightTheme } from './theme';
export { baseUIConfig, componentsConfig, config } from './config';

export { Badge, BadgeText } from './components/Badge';
export { Box, type BoxProps, Box as View } from './components/Box';
export { Heading, type HeadingProps } from './components/Heading';
export { Icon, Icon as BadgeIcon, Icon as ButtonIcon } from './components/Icon';
export { Image } from './components/Image';
export { Pressable } from './components/Pressable';
export { ScrollView } from './components/ScrollView';
export { Spinner } from './components/Spinner';
export { Center, HStack, VStack } from './components/stacks';
export { Text, type TextProps } from './components/Text';

export { Button, ButtonSpinner, ButtonText } from './button/Button';
export { ButtonGroup } from './button/ButtonGroup';
export { IconButton } from './button/IconButton';

export { Alert } from './alert/Alert';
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

export { Checkbox, CheckboxGroup, CheckboxIcon, CheckboxIndicator, CheckboxLabel } from './choice/Checkbox';
export { Radio, RadioGroup, RadioIcon, RadioIndicator, RadioLabel } from './choice/Radio';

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
