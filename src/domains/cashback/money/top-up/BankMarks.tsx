import { HStack, Text } from '@/design-system/second';
import { BankIcon } from '../bank/BankIcon';

const BANKS = ['Barclays', 'HSBC UK', 'Lloyds Bank', 'Monzo', 'NatWest', 'Starling Bank'];

/** The logos of a few banks with which customers can pay. */
export const BankMarks = () => (
  <HStack aria-hidden alignItems="center" gap="$1" mt="$2">
    {BANKS.map((bankName) => (
      <BankIcon key={bankName} bankName={bankName} size={28} />
    ))}
    <Text size="sm" ml="$1" color="$grey600" _dark={{ color: '$darkGrey600' }}>
      + More
    </Text>
  </HStack>
);
