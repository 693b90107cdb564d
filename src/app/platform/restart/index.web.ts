/** Starts the app's logic afresh. Nothing in memory survives. */
export const restartApp = () => location.assign('/');
