import { View } from 'react-native';
import { convertPenceToPounds, formatPenceToPounds, formatPoundStringToPence } from '@/components/formatters';
import { Select } from '@/components/select';
import { Button, Typography } from '@/design-system/first';
import { FinanceIncrementInput } from '../amount/FinanceIncrementInput';
import { FinanceInput } from '../amount/FinanceInput';
import { InputProblem } from '../amount/InputProblem';
import { ActionPage } from '../components/ActionPage';
import { PaymentSelection } from '../payment-card/PaymentSelection';
import { kinds, LOW_BALANCE, type Kind } from './kinds';
import type { useAutoTopUp } from './useAutoTopUp';
import { AMOUNTS, THRESHOLDS } from './useTopUpForm';

type Props = ReturnType<typeof useAutoTopUp> & { kind: Kind };

const most = convertPenceToPounds(AMOUNTS.max);

/**
 * The form for an automatic top-up: the amount, the day or the lowest balance, and the card. While a top-up is being
 * saved, the form keeps showing what was sent.
 */
export function AutoTopUpForm({ kind, form, events, canAddCards, isSubmitting, submit }: Props) {
  const { testId, trigger, days } = kinds[kind];
  const changeAmount = (amount: string) => {
    form.setAmount(amount);
    if (kind === LOW_BALANCE) events.amountChanged(formatPoundStringToPence(amount));
  };
  const changeThreshold = (threshold: string) => {
    form.setThreshold(threshold);
    events.thresholdChanged(formatPoundStringToPence(threshold));
  };
  const shared = { maxAmount: most, disabled: isSubmitting };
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
            {...shared}
            testID={`${testId}-amount`}
            increment={50}
            minAmount={convertPenceToPounds(AMOUNTS.min)}
            value={form.amount}
            onChange={changeAmount}
          />
          <InputProblem>
            {!form.isAmountValid && `Minimum top-up amount is ${formatPenceToPounds(AMOUNTS.min)}`}
          </InputProblem>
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
              if (day === undefined || isSubmitting) return;
              form.setDayNumber(day);
              events.dayChanged(day);
            }}
          />
        ) : (
          <>
            <FinanceIncrementInput
              {...shared}
              testID={`${testId}-threshold`}
              aria-label="Balance in pounds"
              increment={10}
              minAmount={convertPenceToPounds(THRESHOLDS.min)}
              value={form.threshold}
              onChange={changeThreshold}
            />
            <InputProblem>
              {!form.isThresholdValid && `Minimum balance is ${formatPenceToPounds(THRESHOLDS.min)}`}
            </InputProblem>
          </>
        )}
      </View>
      <View>
        <Title>Payment option</Title>
        <PaymentSelection
          {...form.choice}
          select={(card) => {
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
