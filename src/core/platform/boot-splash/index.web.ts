/** The page's own splash screen is the element with the id "boot-splash", if it has one. */
export const holdBootSplash = () => {};

export const hideBootSplash = () => document.getElementById('boot-splash')?.remove();
