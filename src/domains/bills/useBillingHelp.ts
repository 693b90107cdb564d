import { useNavigation } from '@/core/navigation';
import { SupportRoutes } from '@/domains/support/routeNames';
import { useTrackBillingMoreOptionsClicked } from './analytics';
import { ukDay } from '@/components/formatters';

export const WHEN_WILL_MY_BILL_BE_READY_ARTICLE_ID = '5NUqieVlqXHMzFOlStmmRu';
export const WHEN_WILL_MY_FIRST_BILL_BE_READY_ARTICLE_ID = '7ERkD112cPr81RZ2mK0kCK';

/** What the support screens need to know to show the questions about bills. */
export const BILLING_FAQS = {
  faqCategoryID: 'billing_and_payments',
  faqCategoryName: 'Billing and payments',
};

/** The ways from a bill to the help about it, each told to analytics with the bill that it was about. */
export function useBillingHelp(latestInvoiceDate?: number | null) {
  const { navigate } = useNavigation();
  const trackMoreOptionsClicked = useTrackBillingMoreOptionsClicked();

  const track = (category: string) => {
    const { month, year } = ukDay(latestInvoiceDate ?? undefined);
    const latestBill = latestInvoiceDate ? { latest_bill_month: month, latest_bill_year: year } : {};
    trackMoreOptionsClicked({ category, ...latestBill });
  };
  return {
    openArticle: (category: string, articleId: string) => () => {
      track(category);
      navigate(SupportRoutes.SupportArticle, { articleId });
    },
    openFAQs: (category: string) => () => {
      track(category);
      navigate(SupportRoutes.SupportFAQCategory, BILLING_FAQS);
    },
  };
}
