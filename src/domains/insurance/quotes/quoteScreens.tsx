/*
 * Runs each product's quote as web pages inside the app. The exported screens turn their route
 * parameters into an address, and one shared component loads it and watches where the customer
 * goes. Documents open outside the web view, quote pages carry on, and any other address closes
 * the screen.
 */
import { useRef } from 'react';
import { useRouteParams } from '@/core/navigation';
import { openURL } from '@/components/calling';
import { useGoBack } from '@/components/hooks';
import { WebScreen } from '@/components/web-screen';
import { ErrorPage } from '@/components/web-view/ErrorPage';
import { InsuranceRoutes } from '../routeNames';
import { getQuoteAddress, isDocument, isQuotePage } from './quotePages';

type Props = { title: string; uri: string };

/** A quote in the account web app. The screen closes when the customer leaves the quote's pages. */
function InsuranceQuote({ title, uri }: Props) {
  const { handleGoBack } = useGoBack();
  // A ref changes at once, without a render. One departure can report several navigation changes,
  // and a second call would go back one screen too far.
  const hasEnded = useRef(false);
  const end = () => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    handleGoBack();
  };
  return (
    <WebScreen
      testID="insurance-quote"
      title={title}
      uri={uri}
      loadingTitle="Starting your quote..."
      renderError={(...[, , , retry]) => (
        <ErrorPage
          description="Please try again. If you have already bought your cover, you'll find it under Insurance."
          onRetry={retry}
        />
      )}
      onShouldStartLoadWithRequest={({ url }) => {
        // Returning false stops the web view from loading the document, so the quote stays in
        // place behind it.
        if (!isDocument(url)) return true;
        openURL(url);
        return false;
      }}
      onNavigationStateChange={({ url }) => {
        // Documents are excluded here as well, so that opening one doesn't count as leaving the
        // quote. A blank page counts as part of the quote, so the screen doesn't close before the
        // first page has loaded.
        if (!isQuotePage(url) && !isDocument(url)) end();
      }}
    />
  );
}

export function HomeInsuranceQuoteScreen() {
  // Without a quoteId the address ends in "quote" and a new quote starts. With "12" it ends in
  // "quote/12".
  const { quoteId } = useRouteParams(InsuranceRoutes.HomeInsuranceQuote);
  return <InsuranceQuote title="Home Insurance" uri={getQuoteAddress('home-insurance', quoteId)} />;
}

export function BoilerInsuranceQuoteScreen() {
  // The only one of these screens that passes xsel on, as a query parameter that is left out when
  // empty.
  const { quoteId, xsel } = useRouteParams(InsuranceRoutes.BoilerInsuranceQuote);
  return <InsuranceQuote title="Boiler Insurance" uri={getQuoteAddress('boiler-insurance', quoteId, xsel)} />;
}

export function OstranaQuoteScreen() {
  const { quoteId } = useRouteParams(InsuranceRoutes.OstranaInsuranceQuote);
  return <InsuranceQuote title="Ostrana" uri={getQuoteAddress('ostrana-insurance', quoteId)} />;
}

export function VelmontQuoteScreen() {
  const { quoteId } = useRouteParams(InsuranceRoutes.VelmontInsuranceQuote);
  return <InsuranceQuote title="Velmont" uri={getQuoteAddress('velmont-insurance', quoteId)} />;
}
