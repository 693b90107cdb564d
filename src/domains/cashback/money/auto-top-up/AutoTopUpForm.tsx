/*
 * Draws the fields for setting up an automatic top-up, while their state lives in the result of
 * `useAutoTopUp`, which arrives as props. A change is written to `form` first, and then reported
 * as an event where one exists for it. The kind decides whether a day or a lowest balance is asked
 * for, and `form.isTyped` decides whether the amount is typed or stepped. The submit button stays
 * disabled until `form.order` exists.
 */
import { View } from 'react-native';
import { formatPenceToPounds, formatPoundStringToPence } from '@/components/formatters';
import { Select } from '@/components/select';
import { Button, Typography } from '@/design-system/first';
import { FinanceIncrementInput } from '../amount/FinanceIncrementInput';
import { FinanceInput } from '../amount/FinanceInput';
import { ActionPage } from '../components/ActionPage';
import { PaymentSelection } from '../payment-card/PaymentSelection';
import { kinds, LOW_BALANCE, type Kind } from './kinds';
import type { useAutoTopUp } from './useAutoTopUp';
import { AMOUNTS, THRESHOLDS } from './useTopUpForm';

/**
 * Taken from the hook's return type, so that the screen can spread the hook's result into the form
 * and a change in the hook shows up here as a type error.
 */
type Props = ReturnType<typeof useAutoTopUp> & { kind: Kind };

/**
 * The form for an automatic top-up: the amount, the day or the lowest balance, and the card. While a top-up is being
 * saved, the form keeps showing what was sent.
 */
export function AutoTopUpForm({ kind, form, events, canAddCards, isSubmitting, submit }: Props) {
  // `days` is the switch between the two variants: a kind that has them gets the day picker, and a
  // kind without them gets the balance stepper under a centred title.
  const { testId, trigger, days } = kinds[kind];
  // The form keeps the amount as text in pounds, while the event carries pence, so "50" is
  // reported as 5000. Only a low balance top-up reports a changed amount; the other kinds just
  // update the form.
  const changeAmount = (amount: string) => {
    form.setAmount(amount);
    if (kind === LOW_BALANCE) events.amountChanged(formatPoundStringToPence(amount));
  };
  // Needs no check of the kind, because the stepper that calls it is drawn only for a kind without
  // days.
  const changeThreshold = (threshold: string) => {
    form.setThreshold(threshold);
    events.thresholdChanged(formatPoundStringToPence(threshold));
  };
  return (
    <ActionPage
      testID={`${testId}-screen`}
      actions={
        <Button testID={`${testId}-submit`} disabled={!form.order || isSubmitting} onPress={submit}>
          {isSubmitting ? 'Scheduling your top up...' : 'Schedule top up'}
        </Button>
      }
    >
      {form.isTyped ? (
        <FinanceInput
          testID={`${testId}-amount`}
          disabled={isSubmitting}
          amount={form.amount}
          onChange={changeAmount}
          range={AMOUNTS}
        />
      ) : (
        <View>
          <Title isCentred>Choose amount</Title>
          <FinanceIncrementInput
            testID={`${testId}-amount`}
            disabled={isSubmitting}
            increment={5000}
            range={AMOUNTS}
            value={form.amount}
            onChange={changeAmount}
            problem={!form.isAmountValid && `Minimum top-up amount is ${formatPenceToPounds(AMOUNTS.min)}`}
          />
        </View>
      )}
      <View>
        <Title isCentred={!days}>{trigger}</Title>
        {days ? (
          <Select
            testID={`${testId}-day-number`}
            title="Select day"
            buttonLabel="Select day"
            buttonProps={{ testID: `${testId}-day-number-submit` }}
            options={days}
            value={form.dayNumber}
            onChange={(day) => {
              // The picker isn't disabled while the top-up is being saved, so this check keeps the
              // day that was sent. It also drops an empty choice, which would otherwise clear the
              // day and be reported as a change.
              if (day === undefined || isSubmitting) return;
              form.setDayNumber(day);
              events.dayChanged(day);
            }}
          />
        ) : (
          <FinanceIncrementInput
            disabled={isSubmitting}
            testID={`${testId}-threshold`}
            aria-label="Balance in pounds"
            increment={1000}
            range={THRESHOLDS}
            value={form.threshold}
            onChange={changeThreshold}
            problem={!form.isThresholdValid && `Minimum balance is ${formatPenceToPounds(THRESHOLDS.min)}`}
          />
        )}
      </View>
      <View>
        <Title>Payment option</Title>
        <PaymentSelection
          {...form.choice}
          select={(card) => {
            // Stands after the spread of `form.choice` and so replaces its `select`, which is
            // called below once the check has passed. Put before the spread, it would be
            // overwritten, and the card could change during saving without an event.
            if (isSubmitting) return;
            form.choice.select(card);
            events.cardChanged();
          }}
          add={canAddCards ? form.choice.add : undefined}
        />
      </View>
    </ActionPage>
  );
}

/** The title of a section. Above a stepper it is centred, like the stepper's amount. */
const Title = ({ children, isCentred }: { children: string; isCentred?: boolean }) => (
  <Typography variant="bodyHighlight" textAlign={isCentred ? 'center' : undefined} gutterBottom>
    {children}
  </Typography>
);
