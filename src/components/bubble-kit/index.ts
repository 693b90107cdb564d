import { Notification } from '@/components/rows';
import { CardsBubbleContainer } from './CardsBubbleContainer';
import { GroupedBubbleContainer } from './GroupedBubbleContainer';
import {
  CardBubbleRow,
  NavigateBubbleRow,
  PromoCardBubbleRow,
  SelectionBubbleRow,
  TextBubbleRow,
  ToggleBubbleRow,
  ValueBubbleRow,
} from './rows';
import { SpacedBubbleContainer } from './SpacedBubbleContainer';

export const BubbleKit = {
  Container: {
    Grouped: GroupedBubbleContainer,
    Spaced: SpacedBubbleContainer,
    Cards: CardsBubbleContainer,
  },
  Row: {
    Navigate: NavigateBubbleRow,
    Value: ValueBubbleRow,
    Toggle: ToggleBubbleRow,
    Notification,
    Text: TextBubbleRow,
    Card: CardBubbleRow,
    Selection: SelectionBubbleRow,
    PromoCard: PromoCardBubbleRow,
  },
} as const;

export { BubbleCard } from './BubbleCard';
export { CardRow } from './CardRow';
export { PromoCardRow } from './PromoCardRow';
export {
  CardsBubbleContainer,
  GroupedBubbleContainer,
  NavigateBubbleRow,
  SpacedBubbleContainer,
  ToggleBubbleRow,
  ValueBubbleRow,
};
