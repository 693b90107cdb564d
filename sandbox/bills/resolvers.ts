/*
 * Serves the billing queries from the one billing record that each customer has in the world. Sums
 * stay whole pence until they are written as decimal strings here, and bills are matched by their
 * UK calendar month. Nothing in these resolvers changes the record.
 */
import { ApiError } from '../core/graphql';
import type { GraphQLContext, Resolvers } from '../core/service';
import { billing, overduePence, totalOf, ukMonth, type PaymentMethod } from './data';

const billingOf = ({ world, customer }: GraphQLContext) => billing(world, customer);

/** "-12.34": how the billing system writes sums of money. */
const pounds = (pence: number) => ({
  value: `${pence < 0 ? '-' : ''}${Math.floor(Math.abs(pence) / 100)}.${String(Math.abs(pence) % 100).padStart(2, '0')}`,
});

/**
 * An undefined method stays undefined instead of becoming a prefixed string.
 */
const payingBy = (method?: PaymentMethod) => ({ paymentMethod: method && `PAYMENT_METHOD_${method}` });

export const billsResolvers: Resolvers = {
  Query: {
    // The empty objects only let GraphQL go on to the field resolvers of the types below, which
    // read the customer from the context.
    customerBilling: () => ({}),
    finance: () => ({}),
  },
  CustomerBillingQuery: {
    accountBills: (_, __, context) => ({
      billsList: billingOf(context).bills.map((bill) => ({
        invoiceId: bill.id,
        invoiceDate: { seconds: Math.floor(bill.issuedAt.getTime() / 1000) },
        total: pounds(totalOf(bill)),
        url: '',
        bexBillAvailable: bill.isNewDesign,
      })),
    }),
    paymentDetails: (_, __, context) => payingBy(billingOf(context).paymentMethod),
    billedPaymentDetails: (_, __, context) => payingBy(billingOf(context).billedPaymentMethod),
    // The search covers the customer's own bills only, so another customer's id gives the same
    // error as an unknown one.
    billBreakdown: (_, { id }: { id: string }, context) => {
      const bill = billingOf(context).bills.find((one) => one.id === id);
      if (!bill) throw new ApiError('There is no such bill', 'NOT_FOUND');
      return { changeReasons: bill.isCatchUp ? ['BILL_CHANGE_REASON_CATCHUP_BILL'] : [] };
    },
    // The wanted month counts from 1 and ukMonth from 0, so a bill issued on 1 June has month 5
    // and matches 6. Final bills are appended, so findLast prefers one to the usual bill of the
    // same month.
    pdfUrl: (_, wanted: { month: number; year: number }, context) => {
      const bill = billingOf(context).bills.findLast(({ issuedAt }) => {
        const { year, month } = ukMonth(issuedAt);
        return year === wanted.year && month + 1 === wanted.month;
      });
      // The path is resolved against the address of the request, so the link leads to the host
      // that the client already uses.
      return bill ? new URL(`bills/${bill.id}.pdf`, context.request.url).href : null;
    },
  },
  Finance: {
    // The id is only checked, since the fields of the account take the customer from the context.
    account: (_, { id }: { id: string }, { customer }) => {
      if (id !== customer.id) throw new ApiError('Not your account', 'FORBIDDEN');
      return {};
    },
  },
  FinanceAccount: {
    dueBalance: (_, __, context) => pounds(billingOf(context).balancePence),
    // The overdue balance comes from another system, which puts commas between the thousands.
    overdueBalance: (_, __, context) => ({
      value: pounds(overduePence(billingOf(context))).value.replace(/\B(?=(\d{3})+\.)/g, ','),
    }),
  },
  Account: {
    // The method goes out without the prefix that payingBy adds.
    billingPreference: (_, __, context) => {
      const { paymentMethod, directDebit } = billingOf(context);
      return {
        paymentMethod,
        directDebit: directDebit && { ...directDebit, lastDigits: directDebit.accountNumber.slice(-4) },
      };
    },
  },
};
