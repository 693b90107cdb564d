import { lightTheme } from './theme';

/** Space below a component: none, the usual number of steps, or a number given by the caller. */
export type Gutter = boolean | number;

export const gutter = (space: Gutter | undefined, usual = 2) =>
  space ? { marginBottom: lightTheme.spacing(space === true ? usual : space) } : undefined;
