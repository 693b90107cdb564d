/*
 * Shows one switch each for contactless payments, cash withdrawals and, behind a flag, magnetic
 * stripe payments. It holds no state: the switches show the flags of `card`, and a press passes
 * the whole card to a toggle function from `useCards`, which works out the new value, saves it and
 * fetches the cards again.
 */
import type { ComponentProps } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { BubbleKit } from '@/components/bubble-kit';
import { formatPenceToPounds } from '@/components/formatters';
import { ContactlessMediumIcon, PaymentIcon, WithdrawIcon } from '@/design-system/icons';
import { toggleProps } from '../../shared/components/toggleProps';
import type { CashbackCardType } from '../types';
import type { useCards } from './useCards';
import { useIconStyle } from './useIconStyle';

export const TEST = {
  CONTACTLESS: 'cashback-cards-block-contactless-payments',
  ATM: 'cashback-cards-block-atm-withdrawals',
  MAGSTRIPE: 'cashback-cards-block-swipe-payments',
};

/**
 * The block switch is left out because these rows only react to `card.blocked` and don't change
 * it.
 */
type Props = Omit<ReturnType<typeof useCards>['toggles'], 'toggleBlockCard'> & {
  card: CashbackCardType;
  /** In pence. Missing until the limits are loaded. */
  contactlessLimit?: number | null;
};

/** Switches for the kinds of payment that a physical card allows. They are disabled while the card is blocked. */
export function SecurityControls({
  card,
  contactlessLimit,
  toggleAtmWithdrawal,
  toggleContactless,
  toggleMagstripe,
}: Props) {
  const hasMagstripe = useBooleanFlagValue(FeatureId.CASHBACK_MAGSTRIPE, true);
  // `flags` can be null in the query's result. Each switch then shows as off.
  const { blocked, flags } = card;
  // The type check covers both null and undefined, and it keeps a limit of 0, which a plain truth
  // test would drop.
  const upTo =
    typeof contactlessLimit === 'number'
      ? `, up to ${formatPenceToPounds(contactlessLimit, true, 0)} per transaction`
      : '';
  // `useIconStyle` is a hook, so it is called once here and not inside the row that depends on
  // `hasMagstripe`.
  const shared: Partial<ComponentProps<typeof BubbleKit.Row.Toggle>> = {
    disabled: blocked,
    iconStyle: useIconStyle(blocked),
  };
  return (
    <BubbleKit.Container.Grouped>
      <BubbleKit.Row.Toggle
        {...shared}
        {...toggleProps(TEST.CONTACTLESS, Boolean(flags?.contactlessEnabled))}
        icon={ContactlessMediumIcon}
        title="Contactless"
        subtitle={`Allow contactless payments with your physical card${upTo}.`}
        onPress={() => void toggleContactless(card)}
      />
      <BubbleKit.Row.Toggle
        {...shared}
        {...toggleProps(TEST.ATM, Boolean(flags?.atmWithdrawalsEnabled))}
        icon={WithdrawIcon}
        title="ATM withdrawals"
        subtitle="Allow cash machine withdrawals."
        onPress={() => void toggleAtmWithdrawal(card)}
      />
      {hasMagstripe && (
        <BubbleKit.Row.Toggle
          {...shared}
          {...toggleProps(TEST.MAGSTRIPE, Boolean(flags?.magstripeEnabled))}
          icon={PaymentIcon}
          title="Higher-risk payments"
          subtitle="Temporarily enable swipe, manual entry and over the phone payments."
          onPress={() => void toggleMagstripe(card)}
        />
      )}
    </BubbleKit.Container.Grouped>
  );
}
