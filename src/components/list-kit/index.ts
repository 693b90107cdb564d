import { NavigateRow, TextRow } from '@/components/rows';
import { GroupedListContainer } from './GroupedListContainer';
import { SelectionRow } from './SelectionRow';
import { SpacedListContainer } from './SpacedListContainer';
import { ValueRow } from './ValueRow';

export const ListKit = {
  Container: { Spaced: SpacedListContainer, Grouped: GroupedListContainer },
  Row: { Navigate: NavigateRow, Toggle: ValueRow, Selection: SelectionRow, Text: TextRow },
} as const;

export { GroupedListContainer, type GroupedListContainerProps, GroupedListRow } from './GroupedListContainer';
export { SelectionRow } from './SelectionRow';
export { Separator } from './Separator';
export { SpacedListContainer, type SpacedListContainerProps } from './SpacedListContainer';
export { Switch } from './Switch';
export { ValueRow } from './ValueRow';
