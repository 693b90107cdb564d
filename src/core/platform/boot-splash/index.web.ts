/** The page may bring a picture of its own, an element with the id "boot-splash", which stands until it is hidden. */
export const holdBootSplash = () => {};

export const hideBootSplash = () => document.getElementById('boot-splash')?.remove();
