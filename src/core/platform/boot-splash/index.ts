import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** Keeps the picture of the start in front until it is hidden. Has to run before the first drawing. */
export const holdBootSplash = () => void preventAutoHideAsync();

export const hideBootSplash = () => void hideAsync();
