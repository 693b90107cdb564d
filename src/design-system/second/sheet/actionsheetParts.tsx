/*
 * Provides what goes inside a sheet: scrolling containers, rows, section headers, texts and icons.
 * The containers all run their props through `useStyled` with one shared theme, which resolves the
 * style props into `style` and leaves the others for the React Native component. Rows and icons
 * leave that work to the shared components.
 */
import type { ComponentProps } from 'react';
import {
  FlatList,
  type FlatListProps,
  ScrollView,
  SectionList,
  type SectionListProps,
  Text as NativeText,
  VirtualizedList,
  type VirtualizedListProps,
} from 'react-native';
import { type IconProps, ThemedIcon } from '../components/Icon';
import { Text } from '../components/Text';
import { usePart } from '../kit/parts';
import { type PressableProps, StyledPressable } from '../kit/StyledPressable';
import type { ThemeProps } from '../kit/styleTheme';
import { useStyled } from '../kit/useStyled';
import {
  actionsheetIconTheme,
  actionsheetItemTheme,
  actionsheetListTheme,
  actionsheetSectionHeaderTextTheme,
} from './actionsheetThemes';

type ListProps = ThemeProps<typeof actionsheetListTheme>;

export function ActionsheetScrollView(props: ComponentProps<typeof ScrollView> & ListProps) {
  return <ScrollView {...useStyled(actionsheetListTheme, props)} />;
}

/**
 * The type parameter carries the type of `data` through to `renderItem`, which a fixed props type
 * would lose.
 */
export function ActionsheetFlatList<Item>(props: FlatListProps<Item> & ListProps) {
  return <FlatList {...useStyled(actionsheetListTheme, props)} />;
}

export function ActionsheetSectionList<Item>(props: SectionListProps<Item> & ListProps) {
  return <SectionList {...useStyled(actionsheetListTheme, props)} />;
}

export function ActionsheetVirtualizedList(props: VirtualizedListProps & ListProps) {
  return <VirtualizedList {...useStyled(actionsheetListTheme, props)} />;
}

export function ActionsheetSectionHeaderText(
  props: ComponentProps<typeof NativeText> & ThemeProps<typeof actionsheetSectionHeaderTextTheme>,
) {
  // The background comes from the theme of the surrounding content, `$white` in light mode. It
  // goes in as ordinary style props ahead of the caller's, so a `bg` set on the header replaces
  // it.
  const background = usePart('_sectionHeaderBackground');
  return <NativeText {...useStyled(actionsheetSectionHeaderTextTheme, { ...background, ...props })} />;
}

export function ActionsheetItem(props: PressableProps & ThemeProps<typeof actionsheetItemTheme>) {
  return <StyledPressable role="button" {...props} theme={actionsheetItemTheme} />;
}

/**
 * Plain `Text` under another name: it looks up no part and adds no style of its own.
 */
export const ActionsheetItemText = Text;

export function ActionsheetIcon(props: IconProps) {
  return <ThemedIcon theme={actionsheetIconTheme} {...props} />;
}
