/** Loads the part of the app that follows the login. The first run compiles every screen, hence the time limit. */
export const loadWholeApp = () => beforeAll(() => import('@/shell/LoggedInApp'), 180_000);
