import { phone } from '../phone-panel/phone';

/**
 * Lets the customer rate the app, in a dialog if the phone has one, or on the store page. Resolves to false if
 * neither opens.
 */
export async function rateApp(): Promise<boolean> {
  if (phone.state.isStoreMissing) return false;
  phone.set({ ratings: phone.state.ratings + 1 });
  return true;
}
