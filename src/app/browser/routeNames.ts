export const BrowserRoutes = {
  Browser: 'Browser',
} as const;

export default BrowserRoutes;
