/** Only the browser build needs this: on phones, the end of a drag is no press. */
export const swallowClick = () => {};
