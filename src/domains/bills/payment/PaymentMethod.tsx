/*
 * Shows a card's scheme logo, last four digits and, if known, its expiry in a selectable row. The
 * year keeps two digits, so month 4 of 2031 reads "Expires 4/31".
 */
import { BubbleKit } from '@/components/bubble-kit';
import { Typography } from '@/design-system/first';
import type { PaymentMethodType } from '../cards/newPaymentMethods';
import { SchemeLogo } from '../cards/SchemeLogo';

type Props = Pick<PaymentMethodType, 'lastFourDigits' | 'scheme'> & {
  expiry?: PaymentMethodType['expiry'];
  selected: boolean;
  onPress?: () => void;
  testID?: string;
};

/** A debit card as a row. */
export function PaymentMethod({ lastFourDigits, scheme, expiry, ...others }: Props) {
  // `selected` stays in `others`, since the row needs it as well as the text.
  const variant = others.selected ? 'bodyHighlight' : 'body';
  return (
    <BubbleKit.Row.Selection left={<SchemeLogo scheme={scheme} />} {...others}>
      <Typography variant={variant}>****{lastFourDigits}</Typography>
      <Typography variant={variant}>
        {expiry && `Expires ${expiry.month}/${String(expiry.year).slice(-2)}`}
      </Typography>
    </BubbleKit.Row.Selection>
  );
}
