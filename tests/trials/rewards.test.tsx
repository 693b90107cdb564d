/*
 * Lists cashback screens by route, each with a text expected on it and the parameters it opens
 * with. The parameters are functions, so the wallet is looked up when they are called and not
 * while the table is built.
 */
import { wallet, tryScreens } from './tryScreens';

tryScreens('rewards', [
  { route: 'CashbackInsights', shows: 'Hillside Garden Centre', params: () => ({ walletId: wallet().id }) },
  { route: 'CashbackMagic', shows: 'Alex M. in Bristol', params: () => ({ walletId: wallet().id }) },
  {
    route: 'CashbackMagicModal',
    shows: 'Congratulations!',
    // A shop that is no partner gives 1%.
    instead: { 'transaction.retailPartner': /£0.17/ },
    // Takes the first transaction whose type is `MAGIC`. The `!` only quiets the compiler: in a
    // wallet without such a transaction, reading `id` throws.
    params: () => ({
      walletId: wallet().id,
      transactionId: wallet().transactions.find(({ cashbackType }) => cashbackType === 'MAGIC')!.id,
    }),
  },
  {
    route: 'CashbackWalletDetails',
    shows: /cashback earned$/,
    params: () => ({ walletId: wallet().id }),
    only: 'GetMagicLatestTransactions',
  },
  { route: 'CashbackRetailers', shows: 'Alcotte Bedding', params: () => ({ walletId: wallet().id }) },
  {
    route: 'CashbackRetailerDetail',
    shows: 'Exclusions',
    params: () => ({ walletId: wallet().id, retailerId: 'rp-marlow-books' }),
  },
]);
