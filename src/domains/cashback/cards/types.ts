/*
 * Types one card out of the wallet query's answer, with null and undefined removed.
 */
import type { GetCbcWalletCardsWithFlagsQuery } from './overview/cards.generated';

export type CashbackCardType = NonNullable<
  NonNullable<GetCbcWalletCardsWithFlagsQuery['wallet']>['cards']
>[number];
