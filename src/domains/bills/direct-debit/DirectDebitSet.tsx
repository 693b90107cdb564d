/*
 * Shows the saved Direct Debit in a card, with the account number masked and, if the parent allows
 * it, a button to change the details. The data comes in ready from the parent's query; the card
 * loads nothing itself.
 */
import { View } from 'react-native';
import { BubbleCard } from '@/components/bubble-kit';
import { Button, makeStyles, Typography } from '@/design-system/first';
import { Detail } from './Detail';
import type { GetDirectDebitDetailsQuery } from './directDebit.generated';

export const TEST = {
  CARD: 'payment-details-direct-debit-data-card',
  ACCOUNT_NUMBER: 'payment-details-direct-debit-data-account-number',
  ACCOUNT_HOLDER: 'payment-details-direct-debit-data-account-holder',
  UPDATE_BUTTON: 'payment-details-direct-debit-data-update-button',
};

/**
 * Taken from the query's result with the nulls removed, so a change to the selected fields shows
 * up here as a type error. The parent must rule out null before it renders the card.
 */
type BillingPreference = NonNullable<GetDirectDebitDetailsQuery['account']['billingPreference']>;
export type SavedDirectDebit = NonNullable<BillingPreference['directDebit']>;

/** Stars stand for the digits that the API doesn't return. */
export const formatAccountNumber = (lastDigits: string) => lastDigits.padStart(8, '*');

/**
 * Leaving out onSetupDirectDebit makes the card read-only, as the update button is then not
 * rendered.
 */
type Props = { directDebit: SavedDirectDebit; onSetupDirectDebit?: () => void };

/**
 * The number is padded on the left to eight characters: last digits of 1234 appear as ****1234.
 * Digits that already fill eight places would be shown unchanged.
 */
export function DirectDebitSet({ directDebit, onSetupDirectDebit }: Props) {
  const styles = useStyles();
  return (
    <BubbleCard testID={TEST.CARD} gap="$4">
      <Typography variant="small">Paying with</Typography>
      <Detail
        testID={TEST.ACCOUNT_NUMBER}
        label="Account number"
        value={formatAccountNumber(directDebit.lastDigits ?? '')}
      />
      <Detail testID={TEST.ACCOUNT_HOLDER} label="Account name" value={directDebit.holder} />
      {onSetupDirectDebit && (
        <View style={styles.update}>
          <Button testID={TEST.UPDATE_BUTTON} size="small" mode="outlined" onPress={onSetupDirectDebit}>
            Update payment details
          </Button>
        </View>
      )}
    </BubbleCard>
  );
}

const useStyles = makeStyles(() => ({ update: { alignSelf: 'flex-end' } }));
