/*
 * Draws one line for a card whose details may be incomplete, with a plain text in its place if
 * there is nothing to identify the card by.
 */
import dayjs from 'dayjs';
import { View } from 'react-native';
import { CardSchemeIcon } from '@/components/card-scheme';
import { makeStyles, Typography } from '@/design-system/first';
import type { PaymentCard } from './paymentCard';

/**
 * Each detail may be missing. Without a scheme the icon gets an empty string.
 */
type Props = Partial<Pick<PaymentCard, 'expiryDate' | 'last4Digits' | 'scheme'>>;

/** A debit card with its scheme, last digits and expiry date. */
export function PaymentMethod({ expiryDate, last4Digits, scheme = '' }: Props) {
  const styles = useStyles();
  // An empty string counts as missing too. Digits without a date still give a card, only without
  // the expiry line. The date 2028-03-31 is shown as 03/28.
  if (!expiryDate && !last4Digits) return <Typography>Unavailable</Typography>;
  return (
    <View style={styles.card}>
      <CardSchemeIcon scheme={scheme} width={60} height={42} />
      <View style={styles.texts}>
        <Typography variant="bodyHighlight" role="img" aria-label={`Card ending in ${last4Digits}`}>
          •••• {last4Digits}
        </Typography>
        {expiryDate && <Typography>Expires: {dayjs(expiryDate).format('MM/YY')}</Typography>}
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  card: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  texts: { flexShrink: 1 },
}));
