import type { ComponentProps } from 'react';
import { ErrorScreen } from '@/components/error-screen/ErrorScreen';
import { ScreenOverlay } from '@/components/loading';

/** What stands in the place of a page that didn't load. */
export const ErrorPage = (props: ComponentProps<typeof ErrorScreen>) => (
  <ScreenOverlay style={{ alignItems: 'stretch' }}>
    <ErrorScreen {...props} />
  </ScreenOverlay>
);

/** The same for a page behind which a payment may have been made. To check is to ask for the payment's page, not to pay. */
export const UnconfirmedPaymentPage = ({ onRetry }: { onRetry: () => void }) => (
  <ErrorPage
    title="Payment not confirmed"
    description="We don't know yet whether your payment went through. Please check with your bank before you pay again."
    CTAButtonLabel="Check again"
    onRetry={onRetry}
  />
);
