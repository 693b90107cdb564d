/**
 * Describes the customers of the sandbox and lists them as fixed data. `createWorld` puts this
 * same array into each world, so a reset renews the records that belong to a customer but not the
 * customer objects: a change made to one of them would last until the process ends. `customerData`
 * stores records under `id`, so two customers with the same id would share them. The optional
 * flags are set only where a customer departs from the usual case, and leaving one out means
 * false.
 */
export type Customer = {
  /** The account id of the API. */
  id: string;
  /**
   * Not the key of a customer's records: acc-1001 has the account number 40071234, but its data is
   * stored under the id. It is a string of eight digits in each entry, since it is a label and not
   * a quantity.
   */
  accountNumber: string;
  /**
   * Differs in each entry, as the id and the account number do, so it can identify a customer. A
   * mobile number can't: acc-1002 and acc-1010 have the same one, and acc-1004 has none. The
   * addresses use example.com, a domain reserved for examples, so they can't reach a real mailbox.
   */
  email: string;
  /**
   * Plain text, which suits only invented accounts like these.
   */
  password: string;
  /**
   * The full name isn't stored, so code that needs it has to join the two parts.
   */
  firstName: string;
  lastName: string;
  /** Empty if the supplier knows none. */
  mobile: string;
  /** Which case this customer demonstrates, as a text for the login page. */
  shows: string;
  /** The supplier is still setting the account up. */
  isNewAccount?: boolean;
  /** Some queries need a one-time code first. */
  isAskedForCode?: boolean;
  /** The region has a power cut. While this customer is logged in, the app warns everybody. */
  hasPowerCut?: boolean;
};

/**
 * Each entry below refers to this constant, so changing it changes the password of all customers
 * at once. It isn't exported: other modules have to read it from a customer's `password`.
 */
const PASSWORD = 'sandbox';

/** The first one is the demo customer, whose details the login page has filled in. */
export const customers: readonly Customer[] = [
  {
    id: 'acc-1001',
    accountNumber: '40071234',
    email: 'alex.morgan@example.com',
    password: PASSWORD,
    firstName: 'Alex',
    lastName: 'Morgan',
    mobile: '07700 900123',
    shows: 'Every service, two years of bills and a Cashback Card',
  },
  {
    id: 'acc-1002',
    accountNumber: '40079002',
    email: 'nia.okafor@example.com',
    password: PASSWORD,
    firstName: 'Nia',
    lastName: 'Okafor',
    mobile: '07700 900456',
    shows: 'Joined today: the account is ready a minute after the login',
    isNewAccount: true,
  },
  {
    id: 'acc-1003',
    accountNumber: '40076118',
    email: 'sam.reed@example.com',
    password: PASSWORD,
    firstName: 'Sam',
    lastName: 'Reed',
    mobile: '07700 900789',
    shows: 'Account details and referrals ask for a one-time code, which arrives at /servers/text-messages',
    isAskedForCode: true,
  },
  {
    id: 'acc-1004',
    accountNumber: '40078225',
    email: 'priya.shah@example.com',
    password: PASSWORD,
    firstName: 'Priya',
    lastName: 'Shah',
    mobile: '',
    shows: 'The same, without a mobile number on the account',
    isAskedForCode: true,
  },
  {
    id: 'acc-1005',
    accountNumber: '40075530',
    email: 'grace.liu@example.com',
    password: PASSWORD,
    firstName: 'Grace',
    lastName: 'Liu',
    mobile: '07700 900234',
    shows: 'Messages that open by themselves, notifications of every kind, and two card wallets',
  },
  {
    id: 'acc-1006',
    accountNumber: '40079316',
    email: 'tom.hughes@example.com',
    password: PASSWORD,
    firstName: 'Tom',
    lastName: 'Hughes',
    mobile: '07700 900567',
    shows: 'Joined last week: energy is live, broadband and a policy are on their way',
  },
  {
    id: 'acc-1007',
    accountNumber: '40074407',
    email: 'ruth.bennett@example.com',
    password: PASSWORD,
    firstName: 'Ruth',
    lastName: 'Bennett',
    mobile: '07700 900678',
    shows: 'Pays for energy before using it, and sees a warning of power cuts',
    hasPowerCut: true,
  },
  {
    id: 'acc-1008',
    accountNumber: '40079841',
    email: 'leo.marsh@example.com',
    password: PASSWORD,
    firstName: 'Leo',
    lastName: 'Marsh',
    mobile: '07700 900890',
    shows: 'An account without any service',
  },
  {
    id: 'acc-1009',
    accountNumber: '40011958',
    email: 'edith.lowe@example.com',
    password: PASSWORD,
    firstName: 'Edith',
    lastName: 'Lowe',
    mobile: '07700 900345',
    shows: 'Twenty years of bills, the newest partly paid, and 20,000 card payments',
  },
  {
    id: 'acc-1010',
    accountNumber: '40073327',
    email: 'omar.aziz@example.com',
    password: PASSWORD,
    firstName: 'Omar',
    lastName: 'Aziz',
    mobile: '07700 900456',
    shows: "This month's bill is still being prepared, and a Cashback Card to activate",
  },
  {
    id: 'acc-1011',
    accountNumber: '40079512',
    email: 'mei.chen@example.com',
    password: PASSWORD,
    firstName: 'Mei',
    lastName: 'Chen',
    mobile: '07700 900112',
    shows: 'Ordered broadband, whose live date and engineer have been moved',
  },
  {
    id: 'acc-1012',
    accountNumber: '40079630',
    email: 'ben.walsh@example.com',
    password: PASSWORD,
    firstName: 'Ben',
    lastName: 'Walsh',
    mobile: '07700 900223',
    shows: 'Waits for broadband, an engineer and eeros, and can order Cashback Cards for two',
  },
  {
    id: 'acc-1013',
    accountNumber: '40074890',
    email: 'hana.novak@example.com',
    password: PASSWORD,
    firstName: 'Hana',
    lastName: 'Novak',
    mobile: '07700 900334',
    shows: 'Six insurance policies, one of which is still to begin, and an offer for a Cashback Card',
  },
  {
    id: 'acc-1014',
    accountNumber: '40075014',
    email: 'ivy.clarke@example.com',
    password: PASSWORD,
    firstName: 'Ivy',
    lastName: 'Clarke',
    mobile: '07700 900445',
    shows: 'A Cashback Card that waits for a photo of an identity document',
  },
  {
    id: 'acc-1015',
    accountNumber: '40075015',
    email: 'jack.doyle@example.com',
    password: PASSWORD,
    firstName: 'Jack',
    lastName: 'Doyle',
    mobile: '07700 900556',
    shows: 'Two cardholders in one wallet, the second without a mobile number',
  },
  {
    id: 'acc-1016',
    accountNumber: '40075016',
    email: 'kate.ellis@example.com',
    password: PASSWORD,
    firstName: 'Kate',
    lastName: 'Ellis',
    mobile: '07700 900667',
    shows: 'Moved home two days ago: the last reading of the old flat brings its final bill',
  },
];
