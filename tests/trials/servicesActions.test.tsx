import { act } from '@testing-library/react';
import { contactData } from '@sandbox/identity/contact';
import { phone } from '@/core/platform/phone-panel/phone';
import { secureAccessAtom } from '@/core/session/state/preferences';
import { store } from '@/core/state/store';
import { SettingsRoutes } from '@/domains/settings/routeNames';
import { TEST as LANDLINE } from '@/domains/settings/phone-numbers/LandlineUpdateForm';
import { app, sandbox, tryActions } from './tryActions';

const alex = () => sandbox.world.customers[0]!;
const contact = () => contactData(sandbox.world, alex());

/** Makes the phone's unlock prompt answer for the customer, in place of the password. */
const unlock = () =>
  act(async () => {
    phone.set({ deviceLock: 'fingerprint', devicePrompt: 'accepted' });
    store.set(secureAccessAtom, { configured: true, enabled: true });
  });

const openLandline = () => app.go(SettingsRoutes.LandlineUpdate);

tryActions(
  'services',
  [
    {
      operations: ['UpdateLandline'],
      async prepare() {
        await unlock();
        await openLandline();
        await app.type(LANDLINE.FIELD, '020 7946 0123');
      },
      button: LANDLINE.SUBMIT,
      comeBack: openLandline,
      done: () => (contact().landline.replaceAll(' ', '') === '02079460123' ? 1 : 0),
      shows: 'Your landline number has been updated.',
      unknown: /whether your landline number was changed/,
    },
  ],
  {},
);
