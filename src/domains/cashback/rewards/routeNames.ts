/*
 * Ties each screen name of the rewards area to the type of its parameters, so that the route table
 * and the calls to `navigate` share one definition.
 */
import { route } from '@/core/navigation/route';
import type { Partner } from './retailers/partners';

type InWallet = { walletId: string };
/**
 * The wallet id is optional here, unlike in `InWallet`, so the error screen has to cope without
 * one.
 */
type Failure = { type: string; walletId?: string };

export const RewardsRoutes = {
  Retailers: route<InWallet>('CashbackRetailers'),
  RetailersSearch: route<InWallet & { retailers?: Partner[] }>('CashbackRetailersSearch'),
  RetailersModal: route('CashbackRetailersModal'),
  RetailerDetail: route<InWallet & { retailerId: string }>('CashbackRetailerDetail'),
  RetailerError: route<Failure>('CashbackRetailerError'),
  Insights: route<InWallet>('CashbackInsights'),
  Magic: route<InWallet>('CashbackMagic'),
  MagicModal: route<InWallet & { transactionId: string }>('CashbackMagicModal'),
};
