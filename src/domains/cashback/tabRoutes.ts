/*
 * Declares the tab's routes as plain data. Each entry ties a route name to a component and a
 * stack, and many add a link pattern. Link segments that start with a colon are parameters:
 * 'wallet/w-1/card/c-2/pin' fits the ViewPin entry with w-1 as walletId and c-2 as cardId. Every
 * entry gives NotBuiltScreen as its component for now and belongs to TabRoutes.Cashback. An entry
 * without a link declares no path here, so it has to be opened by its route name.
 */
import { TabRoutes, type RouteEntry } from '@/app/navigation';
import { NotBuiltScreen } from '@/components/not-built/NotBuiltScreen';
import { CashbackRoutes } from './routeNames';

/** The screens of the Cashback tab. */
export const tabRoutes: RouteEntry[] = [
  {
    name: CashbackRoutes.Dashboard,
    // A getter runs when the property is read, not when the array is built, so the screen is
    // looked up at that moment. Copying an entry with a spread reads it at once and leaves a plain
    // value in the copy.
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallets',
    stack: TabRoutes.Cashback,
    options: { animation: 'none' },
  },
  {
    name: CashbackRoutes.WalletDetails,
    // This entry and the one above switch the animation off, so a change between the two pages
    // shows no transition. The entries below set no options.
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId',
    stack: TabRoutes.Cashback,
    options: { animation: 'none' },
  },
  {
    name: CashbackRoutes.ViewCardDetails,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/card/:cardId/details',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.ViewCardholderDetails,
    // Ends in 'details' like the card's own link above; the segment 'cardholder' is what tells the
    // two apart.
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/card/:cardId/cardholder/details',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.EditCardholderEmail,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/card/:cardId/cardholder/email',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.EditCardholderMobile,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/card/:cardId/cardholder/mobile',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.ViewPin,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/card/:cardId/pin',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.WalletCards,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/cards',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.Retailers,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/retailers',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.RetailersSearch,
    // The last segment is a fixed word, at the place where the next entry takes a retailer's id.
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/retailers/search',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.RetailerDetail,
    // The path 'wallet/w-1/retailers/search' fits this pattern too, with 'search' as the
    // retailerId. The fixed link above has to win there, or the search can't be reached by a link.
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/retailers/:retailerId',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.Settings,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/settings',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.Legal,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/settings/legal',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.Balance,
    // The path speaks of limits while the route is called Balance. Links depend on the first and
    // navigation by name on the second, so either can change without the other.
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletid/settings/limits',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.ComingSoon,
    get component() {
      return NotBuiltScreen;
    },
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.Activation,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletid/card/:cardId/activate',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.ActivationNFC,
    // Starts at the card and holds no wallet id. A screen opened by this link gets just the cardId
    // and the activationToken from the path.
    get component() {
      return NotBuiltScreen;
    },
    link: 'card/:cardId/card-tap/activation-token/:activationToken',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.TopUpWallet,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/topup',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.TopUpMethod,
    get component() {
      return NotBuiltScreen;
    },
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.TopUpOpenBanking,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/topup/open-banking',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.TopUpOpenBankingError,
    // The error and success pages of open banking have no link, unlike the page they follow. A
    // path from outside thus can't show an outcome through this table.
    get component() {
      return NotBuiltScreen;
    },
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.TopUpOpenBankingSuccess,
    get component() {
      return NotBuiltScreen;
    },
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.TopUpDebitCard,
    get component() {
      return NotBuiltScreen;
    },
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.IDVerification,
    // No wallet id in the path. useIDVerificationRedirect also navigates here without parameters,
    // so the screen must find the account by itself.
    get component() {
      return NotBuiltScreen;
    },
    link: 'id-verification',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.WithdrawFunds,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/withdraw-funds',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.WithdrawalNotice,
    get component() {
      return NotBuiltScreen;
    },
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.ConfirmWithdrawFunds,
    // As with the notice above and the two outcomes below, there is no link: of the withdrawal
    // pages, just WithdrawFunds can be entered by a path.
    get component() {
      return NotBuiltScreen;
    },
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.WithdrawFundsError,
    get component() {
      return NotBuiltScreen;
    },
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.WithdrawFundsSuccess,
    get component() {
      return NotBuiltScreen;
    },
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.AutoTopUp,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/auto-top-up',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.AutoTopUpAdd,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/auto-top-up/add',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.AutoTopUpWeekly,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/auto-top-up/weekly',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.AutoTopUpMonthly,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/auto-top-up/monthly',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.BelowBalanceTopUp,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/auto-top-up/low-balance',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.ScheduledTopUpView,
    // The ids of scheduled top-ups sit one level below the word 'scheduled', so an id can't be
    // mistaken for 'add', 'weekly' or 'monthly'.
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/auto-top-up/scheduled/:scheduledTopUpId',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.LowBalanceTopUpView,
    // Extends the link of BelowBalanceTopUp by an id. With the id the path means one existing
    // top-up, without it the general page.
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/auto-top-up/low-balance/:lowBalanceTopUpId',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.AuthorisePayment,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/challenge/:challengeToken',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.Transaction,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/transaction/:transactionId',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.MagstripeEnable,
    // Continues the transaction's link with 'action/magstripe'. Links must therefore be compared
    // as a whole, as a match on the beginning alone would stop at the transaction.
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/transaction/:transactionId/action/magstripe',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.OrderPhysicalCard,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/card/:cardId/order-physical',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.OpenBankingConsents,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/open-banking',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.OpenBankingRevokeConsent,
    // The parameter is called id here but sessionId in the entry below. The last word, 'revoke' or
    // 'accept', decides which pattern fits, and each screen has to read its own parameter name.
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/open-banking/:id/revoke',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.OpenBankingAcceptConsent,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/open-banking/:sessionId/accept',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.Insights,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/insights',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.Signup,
    get component() {
      return NotBuiltScreen;
    },
    link: 'signup',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.Magic,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/magic',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.AddToAppleWallet,
    // Takes no parameters, while the success page below expects a walletId in its path.
    get component() {
      return NotBuiltScreen;
    },
    link: 'add-to-wallet/apple',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.AddToAppleSuccess,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/add-to-wallet/apple/success',
    stack: TabRoutes.Cashback,
  },
];
