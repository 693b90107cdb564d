/** Restarts the JavaScript at the app's first screen. Nothing in memory survives. */
export const restartApp = () => location.assign('/');

export const takeRestart = () => false;
