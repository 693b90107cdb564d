/*
 * Draws an arrow that points right into an open frame.
 */
import { icon } from './icon';

export const LogInIcon = icon('M10 17l5-5-5-5M15 12H3M15 3h4a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2h-4');
