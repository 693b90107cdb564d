import { buildSettings } from '@/core/buildSettings';

/** The page of a quote. One that was begun before has its number at the end of the path. */
export function getQuoteAddress(kind: string, quoteId = '', xsel = '') {
  const quote = quoteId ? `/${encodeURIComponent(quoteId)}` : '';
  const query = xsel ? `?xsel=${encodeURIComponent(xsel)}` : '';
  return `${buildSettings.accountWebUrl}/insurance/${kind}/quote${quote}${query}`;
}

/** A document that a quote has made. */
export const isDocument = (address: string) => address.includes('qv-insurance-document');

/** Whether the customer still buys. On the way they may pass the pages of the identity service. */
export const isQuotePage = (address: string) =>
  address === '' || address === 'about:blank' || /quote|\/\/account/.test(address);
