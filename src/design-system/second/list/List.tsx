import type { ComponentProps } from 'react';
import type { View } from 'react-native';
import { usePart } from '../kit/parts';
import { StyledView } from '../kit/StyledView';
import type { ThemeProps } from '../kit/styleTheme';
import { listHeadingTheme, listTheme } from './listThemes';

type ViewProps = ComponentProps<typeof View>;

/** Rows under each other, from edge to edge or in a card. */
export function List(props: ViewProps & ThemeProps<typeof listTheme>) {
  return <StyledView {...props} theme={listTheme} />;
}

/** The heading of a list: a title and a `ListItemSupportingText` above the rows. */
export function ListHeading(props: ViewProps & ThemeProps<typeof listHeadingTheme>) {
  return <StyledView {...usePart('_listHeading')} {...props} theme={listHeadingTheme} />;
}
