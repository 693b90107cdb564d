/*
 * Shows alerts in three groups: by colour, with titles, links and buttons, and with content of
 * their own. The first two groups describe the alert through props such as text and onClose. The
 * last passes AlertIcon and AlertText as children instead, so the caller decides which parts
 * appear.
 */
import { Alert, AlertIcon, AlertText, VStack } from '@/design-system/second';
import { Sample } from '../Sample';

/**
 * The alerts with a link or a button need a handler, but the gallery has nothing to do on a press,
 * so an alert stays in place after its onClose is called.
 */
const press = () => {};

export function SecondAlerts() {
  return (
    <>
      <Sample title="Colours">
        <VStack space="md">
          <Alert text="We'll take payment on the last working day of the month" />
          <Alert colorScheme="green" text="Your payment has arrived" />
          <Alert colorScheme="gold" text="£0.35 fee applied. Use Instant Bank Transfer to avoid fees." />
          <Alert colorScheme="red" text="Please pay now to avoid getting into debt" />
        </VStack>
      </Sample>
      <Sample title="With title, link and buttons">
        <VStack space="md">
          <Alert
            title="Your Direct Debit has changed"
            text="From 1 March you pay £84.00 a month."
            link="See your bill breakdown"
            onPressLink={press}
            onClose={press}
          />
          <Alert colorScheme="gold" text="Your card expires next month" onPressIconButton={press} />
          <Alert colorScheme="green" title="Saved" text="You can close this message." onClose={press} />
        </VStack>
      </Sample>
      <Sample title="With content of its own">
        <Alert colorScheme="red">
          <AlertIcon />
          <AlertText>Only an icon and a text</AlertText>
        </Alert>
      </Sample>
    </>
  );
}
