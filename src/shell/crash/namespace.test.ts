/*
 * Checks the namespace of names from several tables, of names in no table ("not_set") and of no
 * name (null). Results depend on the tables' order, since the first match counts.
 */
import { findNamespace } from './namespace';

it.each([
  ['CashbackDashboard', 'cashback'],
  ['GoogleWalletActivityGate', 'cashback'],
  ['DashboardDirectDebitSetup', 'dashboard'],
  ['ReferAFriend', 'dashboard'],
  ['ReferAFriendTnC', 'incentives'],
  ['HomeInsuranceQuote', 'dashboard'],
  ['AccountProcessing', 'account'],
  ['SessionExpiredRetry', 'auth'],
  ['Settings', 'not_set'],
  ['Browser', 'not_set'],
  ['', null],
  [undefined, null],
])('gives the route %j the namespace %j', (routeName, namespace) => {
  expect(findNamespace({ extra: { route_name: routeName } })).toBe(namespace);
});
