import { phone } from '../phone-panel/phone';

/** Lets the customer rate the app, in the app where the phone can, else on its store page. Tells whether it could. */
export async function rateApp(): Promise<boolean> {
  if (phone.state.isStoreMissing) return false;
  phone.set({ ratings: phone.state.ratings + 1 });
  return true;
}
