import record from '@/app/record.json';
import { runInPage } from '../runtime/runInPage';
import { phone } from './phone';

/** Runs the app's second root in front of the first for as long as Google Wallet wants it, as Android does. */
export function playSecondRoot() {
  const first = document.getElementById('root')!;
  let close: (() => void) | undefined;

  const open = () => {
    const place = document.createElement('div');
    Object.assign(place.style, {
      ...{ position: 'fixed', inset: '0', display: 'flex' },
      ...{ maxWidth: '640px', margin: '0 auto' },
    });
    first.after(place);
    first.style.visibility = 'hidden';
    const app = runInPage(record.googleWalletAppName, place);
    return () => {
      app.unmount();
      place.remove();
      first.style.visibility = '';
    };
  };

  const follow = () => {
    const isWanted = phone.state.googleWalletLaunch !== undefined;
    if (isWanted) close ??= open();
    else {
      close?.();
      close = undefined;
    }
  };
  follow();
  phone.watch(follow);
}
