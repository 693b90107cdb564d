import { buildSettings } from '@/core/buildSettings';

/** The checkout provider's codes of the banks whose marks it has, by their names in small letters. */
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

/** Marks that bring their own ground. The others stand on white. */
const grounded = new Set(
  'aibk clyd daba hlfx mymb monz nwbk rbos abby svbk srlg cpbk ulsb trwi york'.split(' '),
);

/** Where a bank's mark lies, if there is one. */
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
