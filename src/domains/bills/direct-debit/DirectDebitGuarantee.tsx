/*
 * Shows the text of the Direct Debit Guarantee under its illustration, as a static page without
 * parameters or state. The customer reaches it from a link in the legal agreements.
 */
import { withNavigationContainer } from '@/components/navigation-container';
import { DirectDebitGuaranteeIllustration } from '@/design-system/illustrations';
import { Center, Text, VStack } from '@/design-system/second';

/**
 * Each paragraph is also its own React key, so no two may be identical. Their order here is the
 * order on the page.
 */
const GUARANTEE = [
  'This Guarantee is offered by all banks and building societies that accept instructions to pay Direct Debits.',
  'If there are any changes to the amount, date or frequency of your Direct Debit the Quorvane Ltd will notify you 3 working days in advance of your account being debited or as otherwise agreed. If you request the Quorvane Ltd to collect a payment, confirmation of the amount and date will be given to you at the time of the request.',
  'If an error is made in the payment of your Direct Debit, by the Quorvane Ltd or your bank or building society, you are entitled to a full and immediate refund of the amount paid from your bank or building society. If you receive a refund you are not entitled to, you must pay it back when the Quorvane Ltd asks you to.',
  'You can cancel a Direct Debit at any time by simply contacting your bank or building society. Written confirmation may be required. Please also notify us.',
];

/**
 * The wrapper takes the container's options first and then the component, so the title and the
 * surrounding layout come from it and the function returns only the content.
 */
export const DirectDebitGuarantee = withNavigationContainer({ title: 'Direct debit guarantee' })(() => (
  <VStack p="$4" gap="$4">
    <Center py="$2">
      <DirectDebitGuaranteeIllustration />
    </Center>
    {GUARANTEE.map((paragraph) => (
      <Text key={paragraph} size="xs">
        {paragraph}
      </Text>
    ))}
  </VStack>
));
