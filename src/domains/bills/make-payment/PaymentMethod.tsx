import { BubbleKit } from '@/components/bubble-kit';
import { CardSchemeIcon } from '@/components/card-scheme';
import { ukDay } from '@/components/formatters';
import { Typography } from '@/design-system/first';
import type { PaymentMethodType } from '../debit-cards/newPaymentMethods';

type Props = Pick<PaymentMethodType, 'lastFourDigits' | 'scheme'> & {
  expiry?: PaymentMethodType['expiry'];
  selected: boolean;
  onPress?: () => void;
  testID?: string;
};

/** A card is valid until the end of its expiry month. */
const isExpired = ({ month, year }: NonNullable<PaymentMethodType['expiry']>) => {
  const now = ukDay();
  return year * 12 + month < now.year * 12 + now.month;
};

/** The row of a debit card. An expired card can't be chosen. */
export function PaymentMethod({ lastFourDigits, scheme, expiry, onPress, ...others }: Props) {
  const isTooOld = Boolean(expiry && isExpired(expiry));
  const variant = others.selected ? 'bodyHighlight' : 'body';
  return (
    <BubbleKit.Row.Selection
      left={<CardSchemeIcon scheme={scheme} />}
      onPress={onPress}
      disabled={isTooOld}
      aria-disabled={isTooOld}
      {...others}
    >
      <Typography variant={variant}>****{lastFourDigits}</Typography>
      {expiry && (
        <Typography variant={variant}>
          {`${isTooOld ? 'Expired' : 'Expires'} ${expiry.month}/${String(expiry.year).slice(-2)}`}
        </Typography>
      )}
    </BubbleKit.Row.Selection>
  );
}
