import { useWindowDimensions } from 'react-native';

/** The maximum width of a screen. Browsers show the whole app as a column of this width (`public/index.html`). */
const WIDEST = 640;

/** Puts content into a centred column, for windows that are wider than a phone. */
export const column = { width: '100%', maxWidth: WIDEST, alignSelf: 'center' } as const;

/** The width of a screen, for components that need it before the layout. */
export const useColumnWidth = () => Math.min(useWindowDimensions().width, WIDEST);
