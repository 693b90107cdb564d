/** Whether the customer asked the browser for less motion. A test's page holds still. */
export const useReducedMotion = (): boolean =>
  typeof matchMedia !== 'function' || matchMedia('(prefers-reduced-motion: reduce)').matches;
