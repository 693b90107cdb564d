/*
 * Opens pages of the home area through tryScreens and names a text that shows each has loaded; one
 * customer's row also lists the texts expected instead when billing data is missing.
 */
import { tryScreens } from './tryScreens';

// BillPayments appears twice because the second row signs in another customer, whose payment
// method is shown by its last digits.
tryScreens('home', [
  { route: 'Dashboard', shows: 'Submit a reading', isFirst: true },
  { route: 'ReferAFriend', shows: 'Share your link' },
  { route: 'ServicesList', shows: 'Energy' },
  { route: 'List', shows: /^Your \w+ bill is due$/ },
  { route: 'BillPayments', shows: 'Make a payment' },
  {
    route: 'BillPayments',
    shows: '****0041',
    customer: 'Ruth',
    // Customers without a known payment method can set up a Direct Debit.
    instead: {
      customerBilling: /Direct Debit/,
      'customerBilling.paymentDetails': /Direct Debit/,
      'customerBilling.paymentDetails.paymentMethod': /Direct Debit/,
      'account.billingPreference': /Direct Debit/,
      'account.billingPreference.directDebit': /Direct Debit/,
    },
  },
  { route: 'BillPaymentForm', shows: '****0428' },
  { route: 'DashboardOutstandingBalance', shows: /^Outstanding balance/ },
  { route: 'AccountSettings', shows: /alex\.morgan/ },
  { route: 'MeterReadingReminders', shows: /reminder/i },
  { route: 'BillingPreferences', shows: 'Paperless bills' },
]);
