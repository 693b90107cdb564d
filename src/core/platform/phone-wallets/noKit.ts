/**
 * The vendor's push-provisioning kit takes this place. Without it no card reaches a phone's wallet, and the app offers
 * none.
 */
export const noKit = (): Promise<never> =>
  Promise.reject(new Error('This build has no push-provisioning kit'));
