import type { ComponentProps } from 'react';
import { ErrorScreen } from '@/components/error-screen/ErrorScreen';
import { ScreenOverlay } from '@/components/loading';

/** Replaces a web page that didn't load. */
export const ErrorPage = (props: ComponentProps<typeof ErrorScreen>) => (
  <ScreenOverlay style={{ alignItems: 'stretch' }}>
    <ErrorScreen {...props} />
  </ScreenOverlay>
);

/** Replaces a page on which the customer may have paid already. "Check again" reloads it, and never pays. */
export const UnconfirmedPaymentPage = ({ onRetry }: { onRetry: () => void }) => (
  <ErrorPage
    title="Payment not confirmed"
    description="We don't know yet whether your payment went through. Please check with your bank before you pay again."
    CTAButtonLabel="Check again"
    onRetry={onRetry}
  />
);
