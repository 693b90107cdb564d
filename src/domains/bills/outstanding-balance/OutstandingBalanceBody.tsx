/*
 * Lays out the overdue balance, the button to pay it and the ways to get help. The amount alone
 * decides which parts appear, and the parent decides what paying does. The help doesn't depend on
 * the amount, so the same body also serves the error state.
 */
import { buildSettings } from '@/core/buildSettings';
import { TextLink } from '@/components/display';
import { formatPenceToPounds } from '@/components/formatters';
import { useNavigateOnPress } from '@/components/hooks';
import { SecurityIllustration } from '@/design-system/illustrations';
import { Alert, Button, Heading, HStack, Text, VStack } from '@/design-system/second';
import { SupportRoutes } from '@/domains/support/routeNames';
import { BILLING_FAQS } from '../useBillingHelp';

export const TEST = { PAY_NOW: 'pay-now-button' };

export const PAY_NOW_BUTTON_TEXT = 'Pay now';
export const OUTSTANDING_BALANCE_TEXT = 'Outstanding balance:';

type Props = {
  /** Undefined if it is unknown. The help is shown all the same. */
  overduePence?: number;
  /**
   * Used only by the button that appears for an amount above 0, so it can be left out when the
   * amount is unknown.
   */
  onPayNow?: () => void;
};

/**
 * With 50 pence, the warning, £0.50, the pay button and the security note appear. With 0, only the
 * balance is left above the help, and with undefined not even that.
 */
export function OutstandingBalanceBody({ overduePence, onPayNow }: Props) {
  // A second call of this hook sits in the props of the "Contact us" button below. Both must run
  // on every render, so neither that button nor this call can move under a condition: React relies
  // on a constant order of hooks.
  const openHelp = useNavigateOnPress(SupportRoutes.SupportFAQCategory, BILLING_FAQS);
  return (
    <VStack p="$4" gap="$6">
      {overduePence !== undefined && overduePence > 0 && (
        <Alert colorScheme="red" text="Please pay now to avoid getting into debt" />
      )}
      {overduePence !== undefined && <Balance pence={overduePence} />}
      {overduePence !== undefined && overduePence > 0 && (
        <VStack gap="$4">
          <Button testID={TEST.PAY_NOW} onPress={onPayNow}>
            {PAY_NOW_BUTTON_TEXT}
          </Button>
          <SecurityInfo />
        </VStack>
      )}
      <Button variant="outline" onPress={useNavigateOnPress(SupportRoutes.Root)}>
        Contact us
      </Button>
      <Text>
        If you're struggling to pay your bills, it's really important that you contact us as soon as possible.
        Don't leave it too long – we have a friendly, specialist team who'll support you in the best way we
        can.
      </Text>
      <Text>
        Visit{' '}
        <TextLink size="md" onPress={openHelp}>
          {buildSettings.paymentHelpLink}
        </TextLink>{' '}
        to find out more about how we can support you.
      </Text>
    </VStack>
  );
}

/**
 * Red marks an amount above 0, with a lighter shade in dark mode. For 0 or less the heading keeps
 * its default colour.
 */
const Balance = ({ pence }: { pence: number }) => (
  <VStack alignItems="center" gap="$1">
    <Heading size="h4" textAlign="center">
      {OUTSTANDING_BALANCE_TEXT}
    </Heading>
    <Heading size="h1" {...(pence > 0 && { color: '$rose700', _dark: { color: '$rose300' } })}>
      {formatPenceToPounds(pence)}
    </Heading>
  </VStack>
);

/**
 * The flex gives the text the width that is left beside the illustration, so that long text wraps
 * within the row.
 */
const SecurityInfo = () => (
  <HStack alignItems="center" gap="$3">
    <SecurityIllustration width={40} height={41} />
    <Text size="sm" flex={1}>
      Your card details are securely encrypted with industry standard SSL security.
    </Text>
  </HStack>
);
