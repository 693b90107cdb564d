import { lightTheme } from './theme';

/** Space below a component: none, the component's default, or a number of steps. */
export type Gutter = boolean | number;

export const gutter = (space: Gutter | undefined, usual = 2) =>
  space ? { marginBottom: lightTheme.spacing(space === true ? usual : space) } : undefined;
