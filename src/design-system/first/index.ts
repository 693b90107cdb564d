// A new screen takes its components from this kit. Screens that use `design-system/second` stay with that one.

export { Accordion, AccordionItem } from './Accordion';
export { Alert } from './Alert';
export { Badge } from './Badge';
export { Button } from './Button';
export { Card } from './Card';
export { Checkbox } from './Checkbox';
export { DarkModeProvider, useDarkMode } from './DarkModeProvider';
export { DynamicValue, useDynamicValue } from './DynamicValue';
export { FilterPill as Pill } from './FilterPill';
export { IconButton } from './IconButton';
export { Loader } from './Loader';
export { makeDynamicStyles, makeStyles } from './makeStyles';
export { Modal } from './Modal';
export { brand, palette } from './palette';
export { Pressable } from './Pressable';
export { RadioButton } from './RadioButton';
export { raised } from './raised';
export { surfaces } from './surfaces';
export { Switch } from './Switch';
export { TextInput } from './TextInput';
export { TextLink } from './TextLink';
export { getTheme } from './theme';
export { ThemeProvider, useTheme } from './ThemeProvider';
export { ToggleButton, ToggleButtonGroup } from './ToggleButtonGroup';
export { Typography, type TypographyProps } from './Typography';
