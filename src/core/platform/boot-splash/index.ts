import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** Keeps the splash screen until `hideBootSplash`. Has to run before the first render. */
export const holdBootSplash = () => void preventAutoHideAsync();

export const hideBootSplash = () => void hideAsync();
