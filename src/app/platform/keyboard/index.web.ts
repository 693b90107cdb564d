/** A browser moves fields out of the keyboard's way by itself. */
export const configureKeyboard = () => {};
