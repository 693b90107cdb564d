/*
 * Draws one refund as a row with an icon, two lines of text and an amount. `describe` chooses the
 * icon and the texts by the refund's method, and the row adds the amount whatever the method is.
 * Optional details that are missing shorten the text instead of failing.
 */
import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CbcWithdrawalMethod } from '@/core/graphql/schema.generated';
import { CardSchemeIcon } from '@/components/card-scheme';
import { formatPenceToPounds } from '@/components/formatters';
import { RowTemplate } from '@/components/rows';
import { DynamicValue, makeDynamicStyles, Typography } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';
import { BankIcon } from '../bank/BankIcon';
import type { RefundType } from '../types';

type Line = { icon: ReactNode; title: string; subtitle: string };

/**
 * Returns a full line or nothing, so the caller never has to deal with a half-filled one.
 */
function describe(refund: RefundType): Line | undefined {
  // With the digits 1234 the title is "Card •••• 1234", without them just "Card". A missing expiry
  // leaves the subtitle empty. Reading a date by the pattern MM/YYYY depends on dayjs's
  // customParseFormat plugin being loaded.
  if (refund.method === CbcWithdrawalMethod.Card) {
    const { cardScheme, cardLast4Digits, cardExpiry } = refund;
    return {
      icon: <SchemeMark scheme={cardScheme ?? ''} />,
      title: cardLast4Digits ? `Card •••• ${cardLast4Digits}` : 'Card',
      subtitle: cardExpiry ? `Expiry: ${dayjs(cardExpiry, 'MM/YYYY').format('MM/YY')}` : '',
    };
  }
  // A bank called "Example" with the digits 1234 gives "Example ••1234".
  if (refund.method === CbcWithdrawalMethod.OpenBanking) {
    const bankName = refund.bankName ?? '';
    return {
      icon: <BankIcon bankName={bankName} />,
      title: 'Bank account',
      subtitle: `${bankName} ••${refund.bankAccountLastDigits ?? ''}`,
    };
  }
  // For another method the row still appears with its amount, but without icon or texts.
  return undefined;
}

/** The card or bank account that a part of a withdrawal goes to. */
export function RefundRow({ refund }: { refund: RefundType }) {
  const styles = useStyles();
  const { icon, title, subtitle } = describe(refund) ?? {};
  return (
    <RowTemplate
      testID={refund.topupId}
      left={icon}
      right={
        <Typography variant="h5" style={styles.amount}>
          {formatPenceToPounds(refund.amountInPence)}
        </Typography>
      }
    >
      <View>
        <Typography variant="bodyHighlight">{title}</Typography>
        <Typography variant="small">{subtitle}</Typography>
      </View>
    </RowTemplate>
  );
}

/** The card scheme's logo. Its box has a fixed size, so that rows without a logo stay aligned. */
function SchemeMark({ scheme }: { scheme: string }) {
  const styles = useStyles();
  return (
    <View style={styles.mark}>
      <CardSchemeIcon scheme={scheme} width={48} height={34} />
    </View>
  );
}

/**
 * Tabular figures are equally wide, so amounts in rows below each other line up. The box has the
 * same 48 by 34 as the icon inside it; change both together.
 */
const useStyles = makeDynamicStyles(() => ({
  amount: { fontVariant: ['tabular-nums'] },
  mark: {
    width: 48,
    height: 34,
    borderRadius: 7,
    backgroundColor: DynamicValue(colors.grey200, colorsDark.grey300),
  },
}));
