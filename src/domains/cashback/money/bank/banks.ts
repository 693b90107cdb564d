import { buildSettings } from '@/core/buildSettings';

/** The payment provider's codes for the banks' logos, by the bank's name in lower case. */
const codes: Partial<Record<string, string>> = {
  aib: 'aibk',
  'alpha fx': 'apah',
  'arbuthnot latham': 'arbu',
  'bank of ireland uk': 'bofi',
  'bank of scotland': 'bofs',
  barclays: 'barc',
  'c. hoare & co.': 'hoab',
  'cash plus': 'apsf',
  'cater allen': 'cate',
  'chase uk': 'chas',
  'chelsea building society': 'chel',
  citibank: 'citi',
  'clydesdale bank': 'clyd',
  coutts: 'cout',
  'danske bank': 'daba',
  'first direct': 'hbuk',
  'hsbc uk': 'midl',
  halifax: 'hlfx',
  'icici bank uk': 'icic',
  investec: 'ives',
  'kleinwort hambros': 'hamb',
  'lloyds bank': 'loyd',
  mbna: 'mbna',
  'metro bank': 'mymb',
  monzo: 'monz',
  natwest: 'nwbk',
  nationwide: 'naia',
  revolut: 'revo',
  'royal bank of scotland': 'rbos',
  'santander uk': 'abby',
  'silicon valley bank uk': 'svbk',
  'starling bank': 'srlg',
  'tsb bank': 'tsbs',
  'tesco bank': 'tpfg',
  'the co-operative bank': 'cpbk',
  'the cumberland': 'cmbs',
  tide: 'clrb',
  'ulster bank': 'ulsb',
  'vanquis bank': 'vqis',
  'virgin money uk': 'nrnb',
  wise: 'trwi',
  'yorkshire bank': 'york',
  'yorkshire building society': 'yorb',
};

/** Codes of the logos with a background of their own. The others get a white one. */
const grounded = new Set(
  'aibk clyd daba hlfx mymb monz nwbk rbos abby srlg cpbk cmbs ulsb trwi york'.split(' '),
);

/** The address of a bank's logo, if there is one. */
export function logoOf(bankName: string) {
  const name = bankName.toLowerCase();
  const code = Object.hasOwn(codes, name) ? codes[name] : undefined;
  return (
    code && {
      uri: `${buildSettings.bankLogosUrl}/checkout/logos/banks/gb/${code}/round.png`,
      isGrounded: grounded.has(code),
    }
  );
}
