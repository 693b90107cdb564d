/*
 * Shows a switch for blocking the physical card, with a subtitle that mentions digital wallets if
 * the Google Wallet flag is on.
 */
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { BubbleKit } from '@/components/bubble-kit';
import { LockMediumIcon } from '@/design-system/icons';
import { toggleProps } from '../../shared/components/toggleProps';
import { useIconStyle } from './useIconStyle';

export const TEST = { SWITCH: 'cashback-cards-block-card' };

/**
 * The component keeps no state of its own. A press just calls onToggle, and the switch changes
 * when the parent passes a new isBlocked.
 */
type Props = { isBlocked: boolean; onToggle: () => void };

/** The switch that blocks a card. */
export function BlockCard({ isBlocked, onToggle }: Props) {
  const iconStyle = useIconStyle();
  // The flag affects the wording alone. With it off, or without a value for it, the shorter
  // subtitle is shown.
  const hasDigitalWallets = useBooleanFlagValue(FeatureId.CASHBACK_GOOGLE_WALLET, false);
  return (
    <BubbleKit.Container.Grouped>
      <BubbleKit.Row.Toggle
        {...toggleProps(TEST.SWITCH, isBlocked)}
        icon={LockMediumIcon}
        iconStyle={iconStyle}
        title="Block card"
        subtitle={
          hasDigitalWallets
            ? 'Prevent all usage of your physical card. Your card will remain active in digital wallets.'
            : 'Prevent all usage of your physical card.'
        }
        onPress={onToggle}
      />
    </BubbleKit.Container.Grouped>
  );
}
