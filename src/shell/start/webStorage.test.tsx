/*
 * Checks when the data of web pages is deleted: as the last page closes, at the start of the app
 * and at the log-out. The native modules are replaced by mocks that record their calls, while the
 * web view component and the clearing of the session are the real ones.
 */
import { Platform } from 'react-native';
import { render, waitFor } from '@testing-library/react';
import type * as WebStorage from '@/core/platform/web-storage/index.ts';
import type * as Phone from '@/core/platform/webview/index.tsx';
import { logout } from '@/core/session/logout';
import { startServices } from './services';
import '../App';

const mockClear = jest.fn(async () => {});
const mockSteps: string[] = [];
jest.mock('@/core/platform/web-storage', () => ({
  // Jest moves these mocks above the imports, so the factory may run before `mockClear` has its
  // value. The arrow function reads it only when called.
  clearWebStorage: () => mockClear(),
  clearWebSession: () =>
    jest.requireActual<typeof WebStorage>('@/core/platform/web-storage/index.ts').clearWebSession(),
}));
jest.mock('expo', () => ({
  requireOptionalNativeModule: () => ({ clearWebStorage: async () => void mockSteps.push('storage') }),
}));
jest.mock('react-native-web/dist/index', () => ({
  ...jest.requireActual<object>('react-native-web/dist/index'),
  Networking: {
    clearCookies(done: () => void) {
      mockSteps.push('cookies');
      done();
    },
  },
}));
const mockPage = jest.fn((_props: object) => null);
jest.mock('react-native-webview', () => ({ WebView: (props: object) => mockPage(props) }));

const { PlatformWebView } = jest.requireActual<typeof Phone>('@/core/platform/webview/index.tsx');
const open = () => render(<PlatformWebView source={{ uri: 'https://account.example' }} />);

test('What web pages store is deleted when the last one closes, and at the next start if the app ended before', () => {
  const [first, second] = [open(), open()];
  // One page is still open here, and clearing now would take away what it has stored.
  first.unmount();
  expect(mockClear).not.toHaveBeenCalled();
  second.unmount();
  expect(mockClear).toHaveBeenCalledTimes(1);

  // This page is never closed, as if the app had ended with it open. The second call therefore
  // comes from the start.
  open();
  startServices();
  expect(mockClear).toHaveBeenCalledTimes(2);
});

test('On iPhones, where the log-out can’t delete the cookies of web pages, none outlive their page', () => {
  const os = jest.replaceProperty(Platform, 'OS', 'ios');
  open();
  // The system is read as the page renders, so it can be restored before the check.
  os.restore();
  expect(mockPage).toHaveBeenLastCalledWith(expect.objectContaining({ incognito: true }));
});

test('The log-out deletes all cookies, and what web pages store after that', async () => {
  // `mockSteps` is never emptied, so the exact list below also requires that no earlier test
  // recorded a step.
  await logout();
  // The second step also deletes the cookies from Android's disk, so it has to come last.
  await waitFor(() => expect(mockSteps).toEqual(['cookies', 'storage']));
});
