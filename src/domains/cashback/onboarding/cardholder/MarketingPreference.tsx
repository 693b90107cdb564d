/*
 * Shows a switch for a cardholder's marketing preference and sends the change when it is pressed.
 * The switch reads the state of marketingChange for this card, so it follows the request without
 * local state.
 */
import { useAtomValue } from 'jotai';
import { BubbleKit } from '@/components/bubble-kit';
import type { CbcCardQuery } from '../../cards';
import { toggleProps } from '../../shared/components/toggleProps';
import { marketingChange } from './marketingChange';

export const TEST = {
  GROUP: 'cashback-cardholder-details-marketing-preference',
  TOGGLE: 'cashback-cards-marketing-toggle',
};

type Props = { card: NonNullable<CbcCardQuery['card']> };

/** The preference, and the function that changes it. The change shows at once. */
function useMarketingPreference({ id, holderDetails }: Props['card']) {
  const state = useAtomValue(marketingChange.stateOf(id));
  // A running change shows the requested value; in any other state the card's own value counts,
  // with null read as off. So a failed change falls back to the stored value.
  const isEnabled =
    state.status === 'running' ? state.input.optedIn : (holderDetails.optedInToMarketing ?? false);
  // Sends the opposite of what is shown: if off is stored and a change to on is running, a press
  // asks for off.
  const toggle = () =>
    void marketingChange.run(id, {
      cardId: id,
      cardHolderId: holderDetails.id ?? '',
      optedIn: !isEnabled,
    });
  return [isEnabled, toggle] as const;
}

export function MarketingPreference({ card }: Props) {
  const [isEnabled, toggle] = useMarketingPreference(card);
  return (
    <BubbleKit.Container.Grouped testID={TEST.GROUP}>
      <BubbleKit.Row.Toggle
        {...toggleProps(TEST.TOGGLE, isEnabled)}
        testID={TEST.TOGGLE}
        title="Marketing preferences"
        subtitle="When turned on we’ll keep in touch about how you could save more time and money on your household bills."
        onPress={toggle}
      />
    </BubbleKit.Container.Grouped>
  );
}
