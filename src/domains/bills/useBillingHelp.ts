import { useNavigation } from '@/core/navigation';
import { SupportRoutes } from '@/domains/support/routeNames';
import { useTrackBillingMoreOptionsClicked } from './analytics';
import { ukDay } from '@/components/formatters';

export const WHEN_WILL_MY_BILL_BE_READY_ARTICLE_ID = '5NUqieVlqXHMzFOlStmmRu';
export const WHEN_WILL_MY_FIRST_BILL_BE_READY_ARTICLE_ID = '7ERkD112cPr81RZ2mK0kCK';

/** Route parameters of the support screen with the questions about bills. */
export const BILLING_FAQS = {
  faqCategoryID: 'billing_and_payments',
  faqCategoryName: 'Billing and payments',
};

/** Opens help articles from the bills. Each press sends an analytics event with the month of the latest bill. */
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
