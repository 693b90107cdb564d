/*
 * Holds the moment when this phone's customer was asked about push notifications, with hooks to
 * read and set it.
 */
import { useAtom, useSetAtom } from 'jotai';
import { momentAtom } from '../shared/store';

export const cashbackPushNotificationsPermission = momentAtom('cashbackPushNotificationsPermission');

export const useCashbackPushNotificationsPermission = () => useAtom(cashbackPushNotificationsPermission);
/**
 * Setting alone doesn't subscribe, so the component isn't rendered again when the value changes.
 */
export const useSetCashbackPushNotificationsPermission = () =>
  useSetAtom(cashbackPushNotificationsPermission);
