import { BubbleKit } from '@/components/bubble-kit';
import { InfoAlert } from '@/components/dialogs';
import { usePromiseState } from '@/components/hooks';
import type { CbcCardQuery } from '../../cards';
import { toggleProps } from '../../shared/components/toggleProps';
import { useCbcSetCardHolderMarketingMutation } from './cardholder.generated';

export const TEST = {
  GROUP: 'cashback-cardholder-details-marketing-preference',
  TOGGLE: 'cashback-cards-marketing-toggle',
};

type Props = { card: NonNullable<CbcCardQuery['card']> };

/** Shows the new preference at once, and the old one again if it can't be saved. */
function useToggleMarketingPreference({ id, holderDetails }: Props['card']) {
  const isEnabled = holderDetails.optedInToMarketing ?? false;
  const [save] = useCbcSetCardHolderMarketingMutation({ context: { withCastleToken: true } });
  const [toggle] = usePromiseState(async () => {
    const optedIn = !isEnabled;
    try {
      const { data } = await save({
        variables: { cardHolderId: holderDetails.id ?? '', optedIn },
        optimisticResponse: {
          cbcSetCardHolderMarketing: {
            __typename: 'CbcCard',
            id,
            holderDetails: { __typename: 'CbcHolderDetails', optedInToMarketing: optedIn },
          } as never,
        },
      });
      if (!data?.cbcSetCardHolderMarketing) throw new Error('The preference was not saved');
    } catch {
      void InfoAlert('Oops', "We couldn't change your marketing preferences. Please try again.");
    }
  });
  return [isEnabled, toggle] as const;
}

export function MarketingPreference({ card }: Props) {
  const [isEnabled, toggle] = useToggleMarketingPreference(card);
  return (
    <BubbleKit.Container.Grouped testID={TEST.GROUP}>
      <BubbleKit.Row.Toggle
        {...toggleProps(TEST.TOGGLE, isEnabled)}
        testID={TEST.TOGGLE}
        title="Marketing preferences"
        subtitle="When turned on we’ll keep in touch about how you could save more time and money on your household bills."
        onPress={() => void toggle()}
      />
    </BubbleKit.Container.Grouped>
  );
}
