import { reloadAppAsync } from 'expo';

/** Starts the app's logic afresh. Nothing in memory survives. */
export const restartApp = () => void reloadAppAsync();
