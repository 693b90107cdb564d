import { useEffect, useState } from 'react';
import { captureException } from '@/core/crash';
import { getAppState, subscribeToAppState } from '@/core/platform/app-state';
import { forbidCapture } from '@/core/platform/screen-capture';

let secrets = 0;

const update = () => forbidCapture(secrets > 0).catch((error) => captureException(error));

/**
 * Forbids screenshots and recordings while the component is mounted. A secret that is dropped because the app leaves
 * the front may still be in the app switcher's picture, so then it stays forbidden until the app is back.
 *
 * Returns whether the phone has been told. On Android a sheet has to wait for it: one that opens earlier can be captured.
 */
export function useForbiddenCapture() {
  const [isTold, setTold] = useState(false);
  useEffect(() => {
    secrets += 1;
    void update().then(() => setTold(true));
    return () => {
      secrets -= 1;
      if (getAppState() === 'active') {
        void update();
        return;
      }
      const stop = subscribeToAppState((state) => {
        if (state !== 'active') return;
        stop();
        void update();
      });
    };
  }, []);
  return isTold;
}
