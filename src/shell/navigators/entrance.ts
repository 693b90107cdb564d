import type { ViewStyle } from 'react-native';

/** The style that animates a new screen. Phones animate it themselves. */
export const entranceOf = (_animation: string | undefined): ViewStyle | undefined => undefined;

/** The same for a tab. */
export const tabEntrance: ViewStyle | undefined = undefined;
