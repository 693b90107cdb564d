/*
 * Hides warnings in React Native's LogBox: those that contain one of the listed texts, or all of
 * them if the build settings ask for silence.
 */
import { LogBox } from 'react-native';
import { buildSettings } from '@/core/buildSettings';

/** Known warnings of packages that the app can't fix. */
const IGNORED = [
  'new NativeEventEmitter',
  'Possible EventEmitter memory leak detected',
  '[WebView]',
  'Encountered an error loading page',
  'Battery state `unknown` and monitoring disabled, this is normal for simulators and tvOS',
];

export function configureLogs() {
  LogBox.ignoreLogs(IGNORED);
  if (buildSettings.isLogSilenced) LogBox.ignoreAllLogs();
}
