import { render } from '@testing-library/react';
import type * as Phone from '@/core/platform/webview/index.tsx';
import { startServices } from './services';

const mockClear = jest.fn(async () => {});
jest.mock('@/core/platform/web-storage', () => ({ clearWebStorage: () => mockClear() }));
jest.mock('react-native-webview', () => ({ WebView: () => null }));

test('What web pages store is deleted when the last one closes, and at the next start if the app ended before', () => {
  const { PlatformWebView } = jest.requireActual<typeof Phone>('@/core/platform/webview/index.tsx');
  const open = () => render(<PlatformWebView source={{ uri: 'https://account.example' }} />);
  const [first, second] = [open(), open()];
  first.unmount();
  expect(mockClear).not.toHaveBeenCalled();
  second.unmount();
  expect(mockClear).toHaveBeenCalledTimes(1);

  open();
  startServices();
  expect(mockClear).toHaveBeenCalledTimes(2);
});
