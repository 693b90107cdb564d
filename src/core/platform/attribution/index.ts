import { Adjust, AdjustConfig } from 'react-native-adjust';
import { buildSettings } from '@/core/buildSettings';

/**
 * Tells the attribution service of the app's start, so that it knows which campaign brought the customer. Call it
 * once.
 */
export const startAttribution = () =>
  Adjust.initSdk(new AdjustConfig(buildSettings.attributionToken, AdjustConfig.EnvironmentProduction));
