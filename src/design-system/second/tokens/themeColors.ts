import { colors as appColors, colorsCommon, colorsDark as appColorsDark } from '../../tokens';

// Style sheets have a purple of their own, cooler than the one of the rest of the app.
const lightPurple = {
  purple50: '#f8f5fe',
  purple75: '#f1ebfe',
  purple100: '#e5d7fe',
  purple200: '#cfadff',
  purple300: '#c08dfc',
  purple400: '#b46ef7',
  purple500: '#9d38f0',
  purple600: '#8f23e7',
  purple700: '#7415c1',
  purple800: '#550091',
  purple900: '#48007a',
  purple1000: '#35005c',
} as const;
const darkPurple = {
  purple50: '#2f0052',
  purple75: '#35005c',
  purple100: '#48007a',
  purple200: '#550091',
  purple300: '#7415c1',
  purple400: '#8f23e7',
  purple500: '#9d38f0',
  purple600: '#b46ef7',
  purple700: '#c08dfc',
  purple800: '#cfadff',
  purple900: '#e5d7fe',
  purple1000: '#f1ebfe',
} as const;

/** The colours that style sheets read from their theme. */
export const colors = Object.freeze({ ...appColors, ...lightPurple });
export const colorsDark = Object.freeze({ ...appColorsDark, ...darkPurple });
export { colorsCommon };
