import { buildSettings } from '@/core/buildSettings';

/** The address of the page for a quote. An earlier quote has its id at the end of the path. */
export function getQuoteAddress(kind: string, quoteId = '', xsel = '') {
  const quote = quoteId ? `/${encodeURIComponent(quoteId)}` : '';
  const query = xsel ? `?xsel=${encodeURIComponent(xsel)}` : '';
  return `${buildSettings.accountWebUrl}/insurance/${kind}/quote${quote}${query}`;
}

/** Whether an address is a document of a quote. */
export const isDocument = (address: string) => address.includes('qv-insurance-document');

/** Whether an address belongs to the quote. Its pages include those of the identity service. */
export const isQuotePage = (address: string) =>
  address === '' || address === 'about:blank' || /quote|\/\/account/.test(address);
