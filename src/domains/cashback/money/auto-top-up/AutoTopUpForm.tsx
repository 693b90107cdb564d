import { View } from 'react-native';
import { convertPenceToPounds, formatPenceToPounds, formatPoundStringToPence } from '@/components/formatters';
import { Select } from '@/components/select';
import { Button, Typography } from '@/design-system/first';
import { getAmountProblem } from '../amount/amountProblem';
import { FinanceIncrementInput } from '../amount/FinanceIncrementInput';
import { FinanceInput } from '../amount/FinanceInput';
import { InputProblem } from '../amount/InputProblem';
import { ActionPage } from '../components/ActionPage';
import type { PaymentCard } from '../payment-card/paymentCard';
import { PaymentSelection } from '../payment-card/PaymentSelection';
import { kinds, LOW_BALANCE, type Kind } from './kinds';
import type { useAutoTopUp } from './useAutoTopUp';
import { AMOUNTS, THRESHOLDS } from './useTopUpForm';

type Props = ReturnType<typeof useAutoTopUp> & { kind: Kind; paymentMethods: readonly PaymentCard[] };

const most = convertPenceToPounds(AMOUNTS.max);

/**
 * The form for an automatic top-up: the amount, the day or the lowest balance, and the card. While a top-up is being
 * saved, the form keeps showing what was sent.
 */
export function AutoTopUpForm({
  kind,
  paymentMethods,
  form,
  events,
  canAddCards,
  isSubmitting,
  submit,
}: Props) {
  const { testId, trigger, days } = kinds[kind];
  const changeAmount = (amount: string) => {
    form.setAmount(amount);
    if (kind === LOW_BALANCE) events.amountChanged(formatPoundStringToPence(amount));
  };
  const changeThreshold = (threshold: string) => {
    form.setThreshold(threshold);
    events.thresholdChanged(formatPoundStringToPence(threshold));
  };
  const shared = { inputPrefix: '£', maxAmount: most, maxLength: 8, disabled: isSubmitting };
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
          label="Amount"
          placeholder="0.00"
          inputPrefix="£"
          autoFocus
          disabled={isSubmitting}
          initialValue={form.amount}
          onChange={changeAmount}
          errorMessage={getAmountProblem(form.amount, AMOUNTS)}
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
          paymentMethods={paymentMethods}
          newPaymentMethods={form.newCards}
          selected={form.card}
          onSelect={(card) => {
            if (isSubmitting) return;
            form.setCard(card);
            events.cardChanged();
          }}
          onAddNewPaymentMethod={canAddCards ? form.addCard : undefined}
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
