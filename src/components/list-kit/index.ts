export { GroupedListContainer, type GroupedListContainerProps } from './GroupedListContainer';
export { Separator } from './Separator';
export { SpacedListContainer, type SpacedListContainerProps } from './SpacedListContainer';
