/**
 * A placeholder for the vendor's push-provisioning kit. Without the kit no card can be added to a phone's wallet, so
 * the app doesn't offer it.
 */
export const noKit = (): Promise<never> =>
  Promise.reject(new Error('This build has no push-provisioning kit'));
