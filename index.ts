import './src/core/platform/runtime';
import { AppRegistry } from 'react-native';
import { offerPhonePanel } from './src/core/platform/phone-panel';
import { runInPage } from './src/core/platform/runtime/runInPage';
import record from './src/core/record.json';
import { App } from './src/shell/App';
import { GoogleWalletApp } from './src/shell/GoogleWalletApp';
import { keepAddressesApart } from './src/shell/linking/addressOwner';
import { passFrames } from './src/shell/linking/passFrames';
import { configureDates } from './src/shell/start/configureDates';
import { configureLogs } from './src/shell/start/logs';
import { startServices } from './src/shell/start/services';
import { loadFonts } from './src/design-system/fonts';

configureLogs();
configureDates();
startServices();
void loadFonts();

AppRegistry.registerComponent(record.name, () => App);
AppRegistry.registerComponent(record.googleWalletAppName, () => GoogleWalletApp);

// On phones the native project starts a root by its name. In a browser this file does.
if (typeof document !== 'undefined') {
  offerPhonePanel();
  keepAddressesApart();
  passFrames();
  const root = new URLSearchParams(location.search).get('root') ?? record.name;
  runInPage(root, document.getElementById('root')!);
  // The rest of the app comes while the customer looks at the first screen.
  setTimeout(() => void import('./src/shell/LoggedInApp').catch(() => {}), 1500);
}
