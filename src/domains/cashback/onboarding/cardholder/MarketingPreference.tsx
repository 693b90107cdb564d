import { BubbleKit } from '@/components/bubble-kit';
import { InfoAlert } from '@/components/dialogs';
import { usePromiseState } from '@/components/hooks';
import { useCbcSetCardHolderMarketingMutation } from './cardholder.generated';

export const TEST = { TOGGLE: 'cashback-cards-marketing-toggle' };

type Props = { holder: { id?: string | null; optedInToMarketing?: boolean | null } };

/** Switches at once, and back if it couldn't be kept. */
function useToggleMarketingPreference({ id, optedInToMarketing }: Props['holder']) {
  const isEnabled = optedInToMarketing ?? false;
  const [save] = useCbcSetCardHolderMarketingMutation({ context: { withCastleToken: true } });
  const [toggle] = usePromiseState(async () => {
    if (!id) return;
    const optedIn = !isEnabled;
    try {
      const { data } = await save({
        variables: { cardHolderId: id, optedIn },
        optimisticResponse: {
          cbcSetCardHolderMarketing: {
            __typename: 'CbcHolderDetails',
            id,
            optedInToMarketing: optedIn,
          } as never,
        },
      });
      if (!data?.cbcSetCardHolderMarketing) throw new Error('The preference was not kept');
    } catch {
      void InfoAlert('Oops', "We couldn't change your marketing preferences. Please try again.");
    }
  });
  return [isEnabled, toggle] as const;
}

export function MarketingPreference({ holder }: Props) {
  const [isEnabled, toggle] = useToggleMarketingPreference(holder);
  return (
    <BubbleKit.Container.Grouped>
      <BubbleKit.Row.Toggle
        testID={TEST.TOGGLE}
        title="Marketing preferences"
        subtitle="When turned on we’ll keep in touch about how you could save more time and money on your household bills."
        checked={isEnabled}
        onPress={() => void toggle()}
      />
    </BubbleKit.Container.Grouped>
  );
}
