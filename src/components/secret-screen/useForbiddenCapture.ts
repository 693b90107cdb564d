import { useEffect } from 'react';
import { captureException } from '@/core/crash';
import { getAppState, subscribeToAppState } from '@/core/platform/app-state';
import { forbidCapture } from '@/core/platform/screen-capture';

let secrets = 0;

const update = () => void forbidCapture(secrets > 0).catch((error) => captureException(error));

/**
 * Forbids screenshots and recordings while the component is mounted. A secret that is dropped because the app leaves
 * the front may still be in the app switcher's picture, so then it stays forbidden until the app is back.
 */
export function useForbiddenCapture() {
  useEffect(() => {
    secrets += 1;
    update();
    return () => {
      secrets -= 1;
      if (getAppState() === 'active') {
        update();
        return;
      }
      const stop = subscribeToAppState((state) => {
        if (state !== 'active') return;
        stop();
        update();
      });
    };
  }, []);
}
