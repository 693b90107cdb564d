import { buildSettings } from '@/core/buildSettings';
import { NavigationContainer } from '@/components/navigation-container';
import { PDFView } from '@/components/pdf';

/** The terms and conditions of the Cashback Card. */
export const Terms = () => (
  <NavigationContainer title="Terms and Conditions" scrollable={false}>
    <PDFView
      url={buildSettings.cardTermsUrl}
      name="cashback-card-t-cs.pdf"
      namespace="cashback"
      loadingMessage="Loading terms and conditions"
    />
  </NavigationContainer>
);
