import type { ViewStyle } from 'react-native';

/** How a screen comes in. Phones move it themselves. */
export const entranceOf = (_animation: string | undefined): ViewStyle | undefined => undefined;

/** The same for a tab that comes to the front. */
export const tabEntrance: ViewStyle | undefined = undefined;
