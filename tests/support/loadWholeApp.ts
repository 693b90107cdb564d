/** The app loads this part at a login. The first time takes as long as compiling every screen. */
export const loadWholeApp = () => beforeAll(() => import('@/shell/LoggedInApp'), 180_000);
