import './src/app/platform/runtime';
import { AppRegistry } from 'react-native';
import { offerPhonePanel } from './src/app/platform/phone-panel';
import { runInPage } from './src/app/platform/runtime/runInPage';
import record from './src/app/record.json';
import { App } from './src/app/shell/App';
import { GoogleWalletApp } from './src/app/shell/GoogleWalletApp';
import { keepAddressesApart } from './src/app/shell/linking/addressOwner';
import { configureDates } from './src/app/shell/start/dates';
import { configureLogs } from './src/app/shell/start/logs';
import { startServices } from './src/app/shell/start/services';
import { loadFonts } from './src/design-system/fonts';

configureLogs();
configureDates();
startServices();
void loadFonts();

AppRegistry.registerComponent(record.name, () => App);
AppRegistry.registerComponent(record.googleWalletAppName, () => GoogleWalletApp);

// A phone starts the root that it needs by itself; a page has to be told.
if (typeof document !== 'undefined') {
  offerPhonePanel();
  keepAddressesApart();
  const root = new URLSearchParams(location.search).get('root') ?? record.name;
  runInPage(root, document.getElementById('root')!);
  // The rest of the app comes while the customer looks at the first screen.
  setTimeout(() => void import('./src/app/shell/LoggedInApp').catch(() => {}), 1500);
}
