/*
 * Gathers the containers and rows in one object, so that a screen needs a single import and writes
 * `BubbleKit.Container.Spaced` around `BubbleKit.Row.Text`.
 */
import {
  CardRow,
  NavigateRow,
  Notification,
  PromoCardRow,
  SelectionRow,
  TextRow,
  ToggleRow,
} from '@/components/rows';
import { CardsBubbleContainer } from './CardsBubbleContainer';
import { GroupedBubbleContainer } from './GroupedBubbleContainer';
import { SpacedBubbleContainer } from './SpacedBubbleContainer';

/**
 * These rows come straight from the row components, without the underlay colour that `asBubble`
 * adds.
 */
export const BubbleKit = {
  Container: {
    Grouped: GroupedBubbleContainer,
    Spaced: SpacedBubbleContainer,
    Cards: CardsBubbleContainer,
  },
  Row: {
    Navigate: NavigateRow,
    Toggle: ToggleRow,
    Notification,
    Text: TextRow,
    Card: CardRow,
    Selection: SelectionRow,
    PromoCard: PromoCardRow,
  },
} as const;

export { BubbleCard } from './BubbleCard';
