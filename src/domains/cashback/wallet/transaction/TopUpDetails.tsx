/*
 * Shows a loaded top-up: the amount and date at the top, and below them how it was paid. Two type
 * guards on `paymentDetails` choose between the card and the bank view. Details that match neither
 * guard leave the lower part empty.
 */
import { formatPenceToPounds } from '@/components/formatters';
import { Box, Heading, Text } from '@/design-system/second';
import { formatUkDate } from '../../formatUkDate';
import { CardPayment } from './CardPayment';
import { OpenBankingPayment } from './OpenBankingPayment';
import { isCardPayment, isOpenBankingPayment, type TopUp } from './topUpRecord';

export const TopUpDetailsTest = { Screen: 'top-up-details-screen' };

export function TopUpDetails({ transaction }: { transaction: TopUp }) {
  // As a constant of its own, `paymentDetails` can be narrowed by the guards below, so each view
  // receives its exact type.
  const { amountInPence, transactionDate, feeInPence, paymentDetails, type } = transaction;
  return (
    <Box testID={TopUpDetailsTest.Screen} flexGrow={1} bg="$grey75" _dark={{ bg: '$darkGrey100' }}>
      <Box
        alignItems="center"
        gap="$1"
        p="$6"
        borderBottomWidth={1}
        borderColor="$grey100"
        bg="$brandWhite"
        _dark={{ bg: '$darkGrey175', borderColor: '$darkGrey300' }}
      >
        <Heading size="h1" color="$green600" _dark={{ color: '$darkGreen600' }}>
          + {formatPenceToPounds(amountInPence)}
        </Heading>
        <Text>{formatUkDate(transactionDate, 'DD/MM/YYYY, HH:mma')}</Text>
      </Box>
      <Box p="$4">
        {isCardPayment(paymentDetails) && (
          <CardPayment feeInPence={feeInPence} paymentDetails={paymentDetails} type={type} />
        )}
        {isOpenBankingPayment(paymentDetails) && <OpenBankingPayment paymentDetails={paymentDetails} />}
      </Box>
    </Box>
  );
}
