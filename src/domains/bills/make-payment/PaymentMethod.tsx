/*
 * Renders one card as a row in which both lines of text share a typography variant, so a selected
 * card is bold throughout. The wording depends on `isExpired`, and the date has no leading zero:
 * March 2020 reads "Expired 3/20".
 */
import dayjs from 'dayjs';
import { View } from 'react-native';
import { CardSchemeIcon } from '@/components/card-scheme';
import { isExpired, type PaymentCard } from '@/components/payments';
import { makeStyles, Typography } from '@/design-system/first';

/** A debit card with its scheme, last digits and expiry date. */
export function PaymentMethod({ selected, ...card }: PaymentCard & { selected: boolean }) {
  const styles = useStyles();
  const variant = selected ? 'bodyHighlight' : 'body';
  return (
    <View style={styles.card}>
      <CardSchemeIcon scheme={card.scheme} />
      <View>
        <Typography variant={variant}>****{card.last4Digits}</Typography>
        <Typography variant={variant}>
          {`${isExpired(card) ? 'Expired' : 'Expires'} ${dayjs(card.expiryDate).format('M/YY')}`}
        </Typography>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  card: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
}));
