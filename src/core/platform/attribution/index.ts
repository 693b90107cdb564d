import { Adjust, AdjustConfig } from 'react-native-adjust';
import { settings } from '@/core/settings';

/** Lets the attribution service learn which campaign brought the customer. Once, after the start. */
export const startAttribution = () =>
  Adjust.initSdk(new AdjustConfig(settings.attributionToken, AdjustConfig.EnvironmentProduction));
