/*
 * Shows one automatic top-up with its amount, moment, card and state, whatever its kind. The
 * caller owns the query and passes its result in the options, from which `useTopUpDetails` derives
 * the top-up, the progress flags and the actions. The cards come from a second query, and only the
 * card row and the switch wait for that one. If the first query ends without a top-up, a notice
 * takes the place of the details.
 */
import { BubbleKit } from '@/components/bubble-kit';
import { formatPenceToPounds } from '@/components/formatters';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler, useOTPResponse } from '@/components/response-handler';
import { Button, Typography } from '@/design-system/first';
import { AUTO_TOP_UP_STATUS } from '../../shared/constants';
import { Missing } from '../../wallet';
import { ActionPage } from '../components/ActionPage';
import { Fact } from '../components/Fact';
import { SavedCard } from '../payment-card/SavedCard';
import { usePaymentMethods } from '../payment-card/usePaymentMethods';
import { kinds } from './kinds';
import { useTopUpDetails, type TopUpDetailsOptions } from './useTopUpDetails';

/**
 * The switch adds its state to the id, giving `top-up-toggle_ON` or `top-up-toggle_OFF`, so a test
 * has to look for the full form.
 */
export const TEST = { SCREEN: 'top-up-screen', TOGGLE: 'top-up-toggle', CANCEL: 'top-up-cancel' };

type Props = TopUpDetailsOptions & {
  /**
   * Used as the heading and, in lower case, inside the loading text and the cancel button.
   */
  title: string;
  /** When the top-up runs: a day, or a balance. Undefined for a kind that the app doesn't know. */
  moment: string | undefined;
};

/** The details of an automatic top-up, with a switch to pause it and a button to cancel it. */
export function AutoTopUpDetails({ title, moment, ...options }: Props) {
  // `options` is handed over whole, so whatever the hook needs has to be part of
  // `TopUpDetailsOptions`. While a change or a cancellation is running, both controls are
  // disabled, so the two can't overlap.
  const { topUp, isEnabled, isChanging, isCancelling, toggle, cancel } = useTopUpDetails(options);
  const payment = usePaymentMethods();
  // `ResponseHandler` below gets only the result for the top-up, so the result for the cards has
  // to be handed to the OTP handling separately.
  useOTPResponse({ data: payment.result });
  // If the query for the cards fails, the top-up can still be cancelled.
  const areCardsDue = !payment.result.data && !payment.result.error;
  // No match is a normal case: the top-up may still be loading, the cards may have failed to load,
  // or the token may belong to none of them. Once the cards are no longer due, the row then says
  // "Unavailable".
  const card = payment.cards.find(({ id }) => id === topUp?.paymentMethodToken);
  // Cancelling is final on this screen: the button disappears, the switch stays disabled and a
  // note explains why.
  const isOver = topUp?.status === AUTO_TOP_UP_STATUS.CANCELLED;
  const name = title.toLowerCase();
  return (
    <NavigationContainer title={title} scrollable={false}>
      <ResponseHandler data={options.result} title={`Loading your ${name}`}>
        {topUp ? (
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
              {moment !== undefined && <Fact name={kinds[options.kind].trigger}>{moment}</Fact>}
              <BubbleKit.Row.Text title="Payment option" isLoading={areCardsDue}>
                {!areCardsDue && (card ? <SavedCard {...card} /> : <Typography>Unavailable</Typography>)}
              </BubbleKit.Row.Text>
              {!areCardsDue && (
                <BubbleKit.Row.Toggle
                  testID={`${TEST.TOGGLE}_${isEnabled ? 'ON' : 'OFF'}`}
                  title="Active"
                  checked={isEnabled}
                  isLoading={isChanging}
                  disabled={isOver || isChanging || isCancelling}
                  onPress={toggle}
                />
              )}
            </BubbleKit.Container.Grouped>
            {isOver && <Typography textAlign="center">This auto top up has been cancelled.</Typography>}
          </ActionPage>
        ) : (
          <Missing what="auto top up" />
        )}
      </ResponseHandler>
    </NavigationContainer>
  );
}
