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
];
