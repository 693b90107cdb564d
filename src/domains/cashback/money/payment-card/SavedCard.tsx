/*
 * Draws a stored card as a row of the card picker. Unlike `PaymentMethod`, it needs all the
 * details and has no text for a missing one.
 */
import dayjs from 'dayjs';
import { View } from 'react-native';
import { CardSchemeIcon } from '@/components/card-scheme';
import { isExpired, type PaymentCard } from '@/components/payments';
import { makeStyles, Typography } from '@/design-system/first';

/** A debit card with its scheme, last digits and expiry date. */
export function SavedCard({ last4Digits, scheme, expiryDate }: PaymentCard) {
  const styles = useStyles();
  // An expired card keeps its place and its date, and only the word before the date changes:
  // 2028-03-31 reads "Expires: 03/28" at first and "Expired: 03/28" later.
  return (
    <View style={styles.card}>
      <CardSchemeIcon scheme={scheme} width={60} height={42} />
      <View style={styles.texts}>
        <Typography variant="bodyHighlight" role="img" aria-label={`Card ending in ${last4Digits}`}>
          •••• {last4Digits}
        </Typography>
        <Typography>
          {`${isExpired({ expiryDate }) ? 'Expired' : 'Expires'}: ${dayjs(expiryDate).format('MM/YY')}`}
        </Typography>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  card: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  texts: { flexShrink: 1 },
}));
