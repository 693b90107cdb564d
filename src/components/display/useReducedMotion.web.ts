/** Whether the customer asked the browser for less motion. Always true in tests, which have no `matchMedia`. */
export const useReducedMotion = (): boolean =>
  typeof matchMedia !== 'function' || matchMedia('(prefers-reduced-motion: reduce)').matches;
