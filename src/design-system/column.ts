import { useWindowDimensions } from 'react-native';

/** The widest that a screen gets. A browser shows the whole app as a column of this width (`public/index.html`). */
const WIDEST = 640;

/** Keeps what a screen holds together in a window that is wider than a phone. */
export const column = { width: '100%', maxWidth: WIDEST, alignSelf: 'center' } as const;

/** How wide a screen is, for what has to know it before it is laid out. */
export const useColumnWidth = () => Math.min(useWindowDimensions().width, WIDEST);
