/*
 * Offers paperless and paper bills as a radio group, with a button that submits the choice. What
 * changes on the screen comes from useBillingPreferences: the query result for ResponseHandler,
 * the selected type and the saving state. Pressing a row only calls select, and the request starts
 * with the button. The rows come from a constant table whose type is compared with the current
 * choice and is also the value that gets sent.
 */
import { BubbleKit } from '@/components/bubble-kit';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { Button, useTheme } from '@/design-system/first';
import { DocumentIcon, EmailIcon, InformationMediumContainedIcon } from '@/design-system/icons';
import { BillDeliveryIllustration } from '@/design-system/illustrations';
import { Center, HStack, Text, VStack } from '@/design-system/second';
import { BILLING_TYPE } from './billingPreferenceChange';
import { useBillingPreferences } from './useBillingPreferences';

/**
 * The tests look these ids up as literal strings, so a changed value has to be changed there too.
 */
export const TEST = {
  SCREEN: 'billing-preferences-screen',
  EMAIL: 'billing-preference-email',
  PRINT: 'billing-preference-print',
  SUBMIT: 'billing-preference-submit',
};

/**
 * Apart from type, all fields are spread onto the row as props, so a field added here reaches the
 * component as well. The tests find the rows by their exact titles.
 */
const options = [
  {
    type: BILLING_TYPE.EMAIL,
    testID: TEST.EMAIL,
    icon: EmailIcon,
    title: 'Paperless bills',
    subtitle: 'Help do your bit for the planet and choose to get your bills by email',
  },
  {
    type: BILLING_TYPE.PRINT,
    testID: TEST.PRINT,
    icon: DocumentIcon,
    title: 'Paper bills £4/bill',
    subtitle: 'Receive paper copies of your monthly bill by post',
  },
];

/** Chooses whether bills come by e-mail or on paper. Nothing is saved before "Done". */
export function BillingPreferencesScreen() {
  const { colors } = useTheme();
  // billingType can be undefined before the preference has loaded. No row is selected then, and
  // "Done" is disabled.
  const { result, billingType, select, submit, isSaving } = useBillingPreferences();
  return (
    <NavigationContainer title="Billing Preference">
      <ResponseHandler data={result}>
        <VStack testID={TEST.SCREEN} p="$4" gap="$4" flexGrow={1}>
          <Center>
            <BillDeliveryIllustration />
          </Center>
          <Text textAlign="center">Choose how you'd like to receive your monthly bill</Text>
          <BubbleKit.Container.Grouped role="radiogroup" aria-label="Billing Preference" mb="$0">
            {options.map(({ type, ...option }) => (
              <BubbleKit.Row.Selection
                key={type}
                {...option}
                iconStyle={{ color: colors.accent }}
                selected={type === billingType}
                onPress={() => select(type)}
              />
            ))}
          </BubbleKit.Container.Grouped>
          <HStack gap="$2">
            <InformationMediumContainedIcon color={colors.accent} />
            <Text size="xs" flex={1}>
              Please note: If your bill for this month has already been created, your preference will take
              effect from next month's bill.
            </Text>
          </HStack>
          <Button
            testID={TEST.SUBMIT}
            disabled={!billingType}
            loading={isSaving}
            onPress={submit}
            style={{ marginTop: 'auto' }}
          >
            Done
          </Button>
        </VStack>
      </ResponseHandler>
    </NavigationContainer>
  );
}
