import { phone } from '../phone-panel/phone';

/** A browser can't forbid screenshots. The played phone only notes it. */
export const forbidCapture = async (isForbidden: boolean): Promise<void> =>
  phone.set({ isCaptureForbidden: isForbidden });
