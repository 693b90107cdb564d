export type Customer = {
  /** The account id of the API. */
  id: string;
  accountNumber: string;
  email: string;
  password: string;
  firstName: string;
  lastName: string;
  /** What this customer shows; the login page says it. */
  shows: string;
  /** The supplier is still setting the account up. */
  isNewAccount?: boolean;
};

const PASSWORD = 'sandbox';

/** The first one is the demo customer that the login page is filled in with. */
export const customers: readonly Customer[] = [
  {
    id: 'acc-1001',
    accountNumber: '40071234',
    email: 'alex.morgan@example.com',
    password: PASSWORD,
    firstName: 'Alex',
    lastName: 'Morgan',
    shows: 'Every service, two years of bills and a Cashback Card',
  },
  {
    id: 'acc-1002',
    accountNumber: '40079002',
    email: 'nia.okafor@example.com',
    password: PASSWORD,
    firstName: 'Nia',
    lastName: 'Okafor',
    shows: 'Joined today: the account is ready a minute after the login',
    isNewAccount: true,
  },
];
