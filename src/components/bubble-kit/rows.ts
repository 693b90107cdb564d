/*
 * Wraps rows so that their pressed shade suits a tinted container. The wrapping happens once, on
 * import: a wrapper made during a render would be a new component type, and React would remount
 * the row.
 */
import { SelectionRow, ValueRow as ToggleRow } from '@/components/list-kit';
import { NavigateRow, TextRow } from '@/components/rows';
import { asBubble } from './asBubble';
import { CardRow } from './CardRow';
import { PromoCardRow } from './PromoCardRow';
import { ValueRow } from './ValueRow';

export const NavigateBubbleRow = asBubble(NavigateRow);
export const ValueBubbleRow = asBubble(ValueRow);
/**
 * Wraps the `ValueRow` of the list kit, not the local one above.
 */
export const ToggleBubbleRow = asBubble(ToggleRow);
export const TextBubbleRow = asBubble(TextRow);
export const CardBubbleRow = asBubble(CardRow);
export const SelectionBubbleRow = asBubble(SelectionRow);
export const PromoCardBubbleRow = asBubble(PromoCardRow);
