/** Phones have no panel. */
export const offerPhonePanel = () => {};
