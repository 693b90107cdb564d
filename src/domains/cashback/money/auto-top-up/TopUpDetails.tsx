/*
 * Draws the details shared by the different kinds of automatic top-up, with a switch to pause it
 * and a button to cancel it. It keeps no state: the flags and actions come from `useTopUpDetails`
 * by way of the calling screen, which also supplies the top-up, the cards and, as children, the
 * fact that is specific to the kind.
 */
import type { ReactNode } from 'react';
import { BubbleKit } from '@/components/bubble-kit';
import { formatPenceToPounds } from '@/components/formatters';
import { Button, Typography } from '@/design-system/first';
import { AUTO_TOP_UP_STATUS } from '../../constants';
import { ActionPage } from '../components/ActionPage';
import { Fact } from '../components/Fact';
import { findPaymentMethod, type PaymentCard } from '../payment-card/cards';
import { PaymentMethod } from '../payment-card/PaymentMethod';
import type { useTopUpDetails } from './useTopUpDetails';

/**
 * The switch appends its state to the id, so a test finds it as `top-up-toggle_ON` or
 * `top-up-toggle_OFF`.
 */
export const TEST = { SCREEN: 'top-up-screen', TOGGLE: 'top-up-toggle', CANCEL: 'top-up-cancel' };

type Props = ReturnType<typeof useTopUpDetails> & {
  /**
   * The token can be null, so the lookup of the card has to cope with a token that matches none of
   * `cards`.
   */
  topUp: { amountInPence: number; status: string; paymentMethodToken: string | null };
  cards: readonly PaymentCard[];
  /** What it is called on the button. */
  name: string;
  /** When it runs. */
  children: ReactNode;
};

/** One automatic top-up, which can be paused or ended. */
export function TopUpDetails({ topUp, cards, name, children, ...actions }: Props) {
  // Either flag disables both controls, so a pause and a cancellation can't run at once. Only the
  // control in use shows progress: the switch its loading state, the button a new label.
  const { isEnabled, isChanging, isCancelling, toggle, cancel } = actions;
  const isOver = topUp.status === AUTO_TOP_UP_STATUS.CANCELLED;
  return (
    <ActionPage
      testID={TEST.SCREEN}
      actions={
        !isOver && (
          <Button
            mode="outlined"
            type="danger"
            testID={TEST.CANCEL}
            disabled={isCancelling || isChanging}
            onPress={cancel}
          >
            {isCancelling ? 'Cancelling...' : `Cancel ${name}`}
          </Button>
        )
      }
    >
      <BubbleKit.Container.Grouped>
        <Fact name="Amount">{formatPenceToPounds(topUp.amountInPence)}</Fact>
        {children}
        <BubbleKit.Row.Value title="Payment option">
          <PaymentMethod {...findPaymentMethod(cards, topUp.paymentMethodToken ?? '')} />
        </BubbleKit.Row.Value>
        <BubbleKit.Row.Toggle
          testID={`${TEST.TOGGLE}_${isEnabled ? 'ON' : 'OFF'}`}
          title="Active"
          checked={isEnabled}
          isLoading={isChanging}
          disabled={isOver || isChanging || isCancelling}
          onPress={toggle}
        />
      </BubbleKit.Container.Grouped>
      {isOver && <Typography textAlign="center">This auto top up has been cancelled.</Typography>}
    </ActionPage>
  );
}
