/** Starts the app's logic afresh, at its front door. Nothing in memory survives. */
export const restartApp = () => location.assign('/');

export const takeRestart = () => false;
