/** A phone needs no panel. */
export const offerPhonePanel = () => {};
