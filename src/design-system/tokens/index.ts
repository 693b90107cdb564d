export { colors, colorsCommon, colorsDark } from './colors';
