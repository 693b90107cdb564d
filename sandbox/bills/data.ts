import type { Customer } from '../customers';
import { customerData, type World } from '../core/world';
import { customerServices, type Service, type ServiceName } from '../services/data';

export type PaymentMethod = 'CASH' | 'DIRECT_DEBIT';
export type DirectDebit = { holder: string; sortCode: string; accountNumber: string };
export type Payment = { paidAt: Date; pence: number };

export type Charge = { name: string; pence: number };
export type Bill = {
  id: string;
  /** Bills come out at midnight in the UK, on the first day of the month after the one that they charge for. */
  issuedAt: Date;
  charges: readonly Charge[];
  isNewDesign: boolean;
  /** The customer sent meter readings after months of estimates, and this bill corrects those months. */
  isCatchUp: boolean;
  /** Set on a final bill only: the address that the customer has moved out of. */
  leftHome?: string;
};

/** A customer's bills, payments and balance. All sums are whole pence. */
export type Billing = {
  /** Oldest first. */
  bills: Bill[];
  /** Above 0 the customer owes it, below 0 the account is in credit. */
  balancePence: number;
  /** How the next bill gets paid. CASH is everything that isn't a Direct Debit, cards too. */
  paymentMethod: PaymentMethod;
  /** How the newest bill was to be paid when it came out. */
  billedPaymentMethod: PaymentMethod;
  directDebit?: DirectDebit;
  payments: Payment[];
};

type Habits = {
  paysBy?: PaymentMethod;
  /** The newest bill's payment method, if the customer has changed it since. */
  wasBilledBy?: PaymentMethod;
  /** How many of the newest bills are unpaid. The default is 1. */
  unpaidBills?: number;
  alreadyPaidPence?: number;
  extraCharge?: Charge;
  hasNewDesign?: boolean;
  /** This month's bill isn't out yet. */
  isBillLate?: boolean;
};

const CATCH_UP = 'Energy used before your meter readings';

const habits: Partial<Record<string, Habits>> = {
  'acc-1001': { hasNewDesign: true, extraCharge: { name: CATCH_UP, pence: 4240 } },
  'acc-1003': { paysBy: 'DIRECT_DEBIT' },
  'acc-1004': { unpaidBills: 2 },
  'acc-1005': {
    paysBy: 'DIRECT_DEBIT',
    extraCharge: { name: 'Refund of your energy credit', pence: -31_500 },
  },
  'acc-1007': { paysBy: 'DIRECT_DEBIT', wasBilledBy: 'CASH' },
  'acc-1009': { alreadyPaidPence: 2500 },
  'acc-1010': { isBillLate: true },
  'acc-1016': { isBillLate: true, unpaidBills: 0 },
};

/** How much heating each month needs, in per cent of January. */
const cold = [100, 92, 78, 55, 35, 22, 18, 19, 30, 52, 76, 95];

/** The monthly price of each service. */
const prices: Record<ServiceName, { name: string; pence: (month: number) => number }> = {
  ELECTRICITY: { name: 'Electricity', pence: (month) => 3912 + 28 * cold[month]! },
  GAS: { name: 'Gas', pence: (month) => 1463 + 91 * cold[month]! },
  FEED_IN_TARIFF: { name: 'Feed-in tariff', pence: (month) => 7 * cold[month]! - 1050 },
  BROADBAND: { name: 'Broadband', pence: () => 2950 },
  HOME_PHONE: { name: 'Home phone', pence: () => 1125 },
  MOBILE: { name: 'Mobile', pence: () => 1200 },
  HOME_INSURANCE: { name: 'Home insurance', pence: () => 1834 },
  BOILER_INSURANCE: { name: 'Boiler cover', pence: () => 1690 },
  OSTRANA_INSURANCE: { name: 'Ostrana cover', pence: () => 975 },
  VELMONT_INSURANCE: { name: 'Velmont cover', pence: () => 1150 },
  CASHBACK: { name: 'Cashback Card', pence: () => 200 },
};

/** Midnight in the UK on the first day of a month. From April to October the clocks are an hour ahead. */
export function firstOfMonth(year: number, month: number) {
  const date = new Date(Date.UTC(year, month, 1));
  const isSummer = date.getUTCMonth() >= 3 && date.getUTCMonth() <= 9;
  return new Date(date.getTime() - (isSummer ? 3_600_000 : 0));
}

/** The calendar month in the UK, January being 0. */
export function ukMonth(date: Date) {
  const [year, month] = date
    .toLocaleDateString('sv-SE', { timeZone: 'Europe/London' })
    .split('-')
    .map(Number);
  return { year: year!, month: month! - 1 };
}

export const totalOf = (bill: Bill) => bill.charges.reduce((sum, { pence }) => sum + pence, 0);

const chargesOf = (services: readonly Service[], from: Date, month: number): Charge[] =>
  services
    .filter(({ status, liveSince, isPrepay }) => status === 'LIVE' && liveSince! <= from && !isPrepay)
    .map(({ name }) => ({ name: prices[name].name, pence: prices[name].pence(month) }));

/** The charges of this month's bill, or of the bill that came out `ago` months earlier. */
function usualCharges(customer: Customer, world: World, ago: number) {
  const { year, month } = ukMonth(world.startedAt);
  const billed = firstOfMonth(year, month - ago - 1);
  return chargesOf(customerServices(world, customer).services, billed, ukMonth(billed).month);
}

function createBills(customer: Customer, world: World): Bill[] {
  const { extraCharge, hasNewDesign = false, isBillLate } = habits[customer.id] ?? {};
  const { year, month } = ukMonth(world.startedAt);
  const bills: Bill[] = [];
  for (let ago = isBillLate ? 1 : 0; ; ago += 1) {
    const charges = usualCharges(customer, world, ago);
    if (charges.length === 0) return bills;
    const extra = bills.length === 0 && extraCharge ? [extraCharge] : [];
    bills.unshift({
      id: `${customer.accountNumber}-${year * 12 + month - ago}`,
      issuedAt: firstOfMonth(year, month - ago),
      charges: [...charges, ...extra],
      isNewDesign: hasNewDesign && ago < 3,
      isCatchUp: extra.some(({ name }) => name === CATCH_UP),
    });
  }
}

export const billing = customerData((customer, world): Billing => {
  const {
    paysBy = 'CASH',
    wasBilledBy = paysBy,
    unpaidBills = 1,
    alreadyPaidPence = 0,
  } = habits[customer.id] ?? {};
  const bills = createBills(customer, world);
  const owed = bills.slice(bills.length - unpaidBills).reduce((sum, bill) => sum + totalOf(bill), 0);
  return {
    bills,
    balancePence: owed - alreadyPaidPence,
    paymentMethod: paysBy,
    billedPaymentMethod: wasBilledBy,
    directDebit:
      paysBy === 'DIRECT_DEBIT'
        ? {
            holder: `${customer.firstName} ${customer.lastName}`,
            sortCode: '200415',
            accountNumber: '38290041',
          }
        : undefined,
    payments: alreadyPaidPence > 0 ? [{ paidAt: world.startedAt, pence: alreadyPaidPence }] : [],
  };
});

/** The part of the balance that is older than the newest bill. */
export function overduePence({ bills, balancePence }: Billing) {
  const newest = bills.at(-1);
  return Math.max(0, balancePence - (newest ? Math.max(0, totalOf(newest)) : 0));
}

/** Records a payment and lowers the balance by it. */
export function bookPayment(world: World, customer: Customer, pence: number) {
  const account = billing(world, customer);
  account.payments.push({ paidAt: world.now(), pence });
  account.balancePence -= pence;
}

/** Adds the final bill for a home. It includes this month's charges if this month's bill isn't out yet. */
export function addFinalBill(world: World, customer: Customer, leftHome: string, lastUse: Charge) {
  const account = billing(world, customer);
  const { isBillLate } = habits[customer.id] ?? {};
  const bill: Bill = {
    id: `${customer.accountNumber}-final`,
    issuedAt: world.now(),
    charges: [...(isBillLate ? usualCharges(customer, world, 0) : []), lastUse],
    isNewDesign: false,
    isCatchUp: true,
    leftHome,
  };
  account.bills.push(bill);
  account.balancePence += totalOf(bill);
}

/** Pays later bills by Direct Debit. The newest bill keeps its payment method. */
export function setUpDirectDebit(world: World, customer: Customer, directDebit: DirectDebit) {
  Object.assign(billing(world, customer), { directDebit, paymentMethod: 'DIRECT_DEBIT' });
}
