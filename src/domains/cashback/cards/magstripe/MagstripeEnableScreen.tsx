/*
 * Lays out a refused payment as a small table of facts under a warning, with the enable button
 * below. It keeps no state: useMagstripe supplies the failure flag, the running flag and the
 * action, and pressing the button hands control back to that hook, which navigates away on success
 * or sets hasFailed.
 */
import { View } from 'react-native';
import { formatPenceToPounds } from '@/components/formatters';
import { Alert, Button, Card, DynamicValue, makeDynamicStyles, Typography } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';
import type { CashbackMagstripeTransactionQuery } from './magstripe.generated';
import type { useMagstripe } from './useMagstripe';

export const MagstripeEnableScreenTest = {
  screen: 'action-magstripe-screen',
  enable: 'action-magstripe-enable',
  error: 'action-magstripe-error',
};

/**
 * Taken from the hook's return type, so that a change there shows up here as a type error.
 */
type Props = Pick<ReturnType<typeof useMagstripe>, 'hasFailed' | 'enable' | 'isEnabling'> & {
  /**
   * The query may return null for the payment, so the caller has to rule that out before rendering
   * this screen.
   */
  transaction: NonNullable<CashbackMagstripeTransactionQuery['transaction']>;
};

/** Shows the refused payment, and a button that enables payments of this kind. */
export function MagstripeEnableScreen({ transaction, hasFailed, enable, isEnabling }: Props) {
  const styles = useStyles();
  // The order matters: the rows below give index 2, the amount, its bold red style, so moving or
  // inserting a fact means changing that index too. The absolute value drops the sign, so -1250
  // reaches the formatter as 1250. The cardholder's or merchant's name can be null, which leaves
  // the label with an empty value.
  const facts = [
    ['Cardholder', transaction.cardHolderName],
    ['Merchant', transaction.location.name],
    ['Payment amount', formatPenceToPounds(Math.abs(transaction.amountInPence))],
  ];
  return (
    <View testID={MagstripeEnableScreenTest.screen} style={styles.page}>
      <View style={styles.body}>
        <Alert variant="error" icon>
          This payment was blocked because swipe and manual entry payments are currently disabled for your
          card.
        </Alert>
        <Card>
          {facts.map(([label, value], place) => (
            <View key={label} style={[styles.row, place > 0 && styles.divided]}>
              <Typography variant="bodyHighlight">{label}</Typography>
              <Typography
                variant={place === 2 ? 'bodyHighlight' : 'body'}
                style={[styles.value, place === 2 && styles.error]}
              >
                {value}
              </Typography>
            </View>
          ))}
        </Card>
        <Typography textAlign="center">
          Swipe and manual entry payments need to be enabled before you try and make this payment again
        </Typography>
        {hasFailed && (
          <Typography
            testID={MagstripeEnableScreenTest.error}
            role="alert"
            textAlign="center"
            style={styles.error}
          >
            Something went wrong, please try again later.
          </Typography>
        )}
      </View>
      <Button testID={MagstripeEnableScreenTest.enable} loading={isEnabling} onPress={enable}>
        Enable now
      </Button>
    </View>
  );
}

/**
 * The growing body takes up spare height and so pushes the button to the bottom of the page. The
 * shrinking value lets a long merchant name wrap inside its row.
 */
const useStyles = makeDynamicStyles((theme) => ({
  page: { flexGrow: 1, gap: theme.spacing(3), padding: theme.spacing(2) },
  body: { flexGrow: 1, gap: theme.spacing(3) },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: theme.spacing(2), paddingVertical: 12 },
  divided: { borderTopWidth: 1, borderTopColor: DynamicValue(colors.grey200, colorsDark.grey300) },
  value: { flexShrink: 1, textAlign: 'right' },
  error: { color: DynamicValue(colors.red600, colorsDark.red700) },
}));
