/*
 * Shares one atom, made by `momentAtom`, through two hooks; a component that only sets the value
 * uses the second, and so doesn't render again when it changes.
 */
import { useAtom, useSetAtom } from 'jotai';
import { momentAtom } from '../shared/cashbackStore';

export const cashbackPushNotificationsPermission = momentAtom('cashbackPushNotificationsPermission');

export const useCashbackPushNotificationsPermission = () => useAtom(cashbackPushNotificationsPermission);
export const useSetCashbackPushNotificationsPermission = () =>
  useSetAtom(cashbackPushNotificationsPermission);
