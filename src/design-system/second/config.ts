/*
 * Gathers the themes of the components into one record by name and joins it with the tokens, the
 * prop aliases and the shadows. Several names point at the same theme object, as `BadgeText` and
 * `Text` do, so a change to that theme reaches them all, and they share its cache of resolved
 * styles. A theme listed here is also covered by the test that looks for unknown tokens, which
 * walks through `componentsConfig`.
 */
import { alertIconStyle, alertTextStyle, alertTheme } from './alert/alertTheme';
import { buttonGroupHSpacerTheme, buttonGroupTheme, buttonGroupVSpacerTheme } from './button/ButtonGroup';
import { buttonTheme } from './button/buttonTheme';
import { iconButtonTheme } from './button/IconButton';
import {
  checkboxGroupTheme,
  checkboxIconTheme,
  checkboxIndicatorTheme,
  checkboxTheme,
} from './choice/checkboxThemes';
import { choiceLabelTheme } from './choice/ChoiceLabel';
import { radioGroupTheme, radioIconTheme, radioIndicatorTheme, radioTheme } from './choice/radioThemes';
import { badgeTheme } from './components/Badge';
import { boxTheme } from './components/Box';
import { headingTheme } from './components/Heading';
import { iconTheme } from './components/Icon';
import { spinnerTheme } from './components/Spinner';
import { centerTheme, hStackTheme, vStackTheme } from './components/stacks';
import { textTheme } from './components/Text';
import { aliases } from './kit/styleProps';
import { listHeadingTheme, listItemTheme, listTheme } from './list/listThemes';
import {
  actionsheetBackdropTheme,
  actionsheetContentTheme,
  actionsheetDragIndicatorTheme,
  actionsheetIconTheme,
  actionsheetIndicatorWrapperTheme,
  actionsheetItemTheme,
  actionsheetListTheme,
  actionsheetSectionHeaderTextTheme,
  actionsheetTheme,
} from './sheet/actionsheetThemes';
import { tokens } from './tokens';
import { shadows } from './tokens/shadows';

/**
 * At whole widths exactly one query matches: 399 is `base` and 400 is `xs`. The names don't line
 * up fully with `breakpoints` in `environment.ts`, where `xs` starts at 0 and two more ranges
 * follow `xl`. A width of 320 is therefore `base` here but `xs` there.
 */
const mediaQueries = {
  base: '@media screen and (min-width: 0) and (max-width: 399px)',
  xs: '@media screen and (min-width: 400px) and (max-width: 479px)',
  sm: '@media screen and (min-width: 480px) and (max-width: 767px)',
  md: '@media screen and (min-width: 768px) and (max-width: 991px)',
  lg: '@media screen and (min-width: 992px) and (max-width: 1279px)',
  xl: '@media screen and (min-width: 1280px)',
};

/**
 * The media queries are added to a copy, so `resolve`, which imports `tokens` itself, doesn't see
 * them. It also reads `shadows` directly and offers them to every theme, which is what
 * `globalStyle` expresses here as data.
 */
export const baseUIConfig = {
  aliases,
  tokens: { ...tokens, mediaQueries },
  globalStyle: { variants: shadows },
};

/**
 * The styles of all components by name. The kit's tests read this record. `config` waits for code that needs the
 * whole kit at once.
 */
export const componentsConfig = {
  Actionsheet: actionsheetTheme,
  ActionsheetBackdrop: actionsheetBackdropTheme,
  ActionsheetContent: actionsheetContentTheme,
  ActionsheetDragIndicator: actionsheetDragIndicatorTheme,
  ActionsheetFlatList: actionsheetListTheme,
  ActionsheetIcon: actionsheetIconTheme,
  ActionsheetIndicatorWrapper: actionsheetIndicatorWrapperTheme,
  ActionsheetItem: actionsheetItemTheme,
  ActionsheetItemText: textTheme,
  ActionsheetScrollView: actionsheetListTheme,
  ActionsheetSectionHeaderText: actionsheetSectionHeaderTextTheme,
  ActionsheetSectionList: actionsheetListTheme,
  ActionsheetVirtualizedList: actionsheetListTheme,
  Alert: alertTheme,
  AlertIcon: alertIconStyle,
  AlertText: alertTextStyle,
  Badge: badgeTheme,
  BadgeIcon: iconTheme,
  BadgeText: textTheme,
  Box: boxTheme,
  Button: buttonTheme,
  ButtonGroup: buttonGroupTheme,
  ButtonGroupHSpacer: buttonGroupHSpacerTheme,
  ButtonGroupVSpacer: buttonGroupVSpacerTheme,
  ButtonSpinner: spinnerTheme,
  Center: centerTheme,
  Checkbox: checkboxTheme,
  CheckboxGroup: checkboxGroupTheme,
  CheckboxIcon: checkboxIconTheme,
  CheckboxIndicator: checkboxIndicatorTheme,
  CheckboxLabel: choiceLabelTheme,
  HStack: hStackTheme,
  Heading: headingTheme,
  BaseIcon: iconTheme,
  Icon: iconTheme,
  KeyboardAvoidingView: boxTheme,
  List: listTheme,
  ListHeading: listHeadingTheme,
  ListItem: listItemTheme,
  Pressable: boxTheme,
  Radio: radioTheme,
  RadioGroup: radioGroupTheme,
  RadioIcon: radioIconTheme,
  RadioIndicator: radioIndicatorTheme,
  RadioLabel: choiceLabelTheme,
  ScrollView: boxTheme,
  Spinner: spinnerTheme,
  Text: textTheme,
  VStack: vStackTheme,
  View: boxTheme,
  IconButton: iconButtonTheme,
};

/**
 * The spread is shallow: `components` is the same record as `componentsConfig`, with the same
 * theme objects and caches, so changing one changes the other.
 */
export const config = { ...baseUIConfig, components: componentsConfig };
