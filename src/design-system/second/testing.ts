/*
 * Helpers for checking themes without rendering: one resolves a look, the others compare colours.
 * No hook reads the colour mode here, so dark mode has to be part of `state`.
 */
import { resolve, splitProps } from './kit/resolve';
import type { StyleTheme } from './kit/styleTheme';

/** The resolved style of a component with these props, for a sum of `states`. */
export const lookOf = (theme: StyleTheme, props: Record<string, unknown> = {}, state = 0) =>
  resolve(theme, props, splitProps(theme, props, {}), state);

/**
 * Needs the form `#rrggbb`; a short `#fff` ends in `NaN`.
 */
const luminanceOf = (colour: string) => {
  const [red, green, blue] = [1, 3, 5]
    .map((start) => parseInt(colour.slice(start, start + 2), 16) / 255)
    .map((part) => (part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4));
  return 0.2126 * red! + 0.7152 * green! + 0.0722 * blue!;
};

/**
 * Sorting makes the order of the arguments irrelevant. Black and white give 1.05 / 0.05 = 21,
 * equal colours 1.
 */
export const contrastOf = (one: string, other: string) => {
  const [lighter, darker] = [luminanceOf(one), luminanceOf(other)].sort((a, b) => b - a);
  return (lighter! + 0.05) / (darker! + 0.05);
};
