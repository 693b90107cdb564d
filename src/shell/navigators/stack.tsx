import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { lazy, Suspense, type ReactNode } from 'react';
import { SafeAreaProvider, useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { ErrorBoundary } from '@/core/crash/ErrorBoundary';
import type { RouteEntry } from '@/core/navigation';
import { deviceInfo } from '@/core/platform/device';
import { PageLoader } from '@/components/loading/PageLoader';
import { SheetStatusBar } from '@/design-system/mode';
import { Entrance } from './entrance';

export const createStack = () => createNativeStackNavigator<Record<string, object | undefined>>();

const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 };

/** On Android the app also draws behind the system's bars, so a root stack gets padding there. */
export function useContentStyle(): NativeStackNavigationOptions['contentStyle'] {
  const { top, right, bottom, left } = useSafeAreaInsets();
  return deviceInfo.os === 'android'
    ? { flex: 1, paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left }
    : { flex: 1 };
}

const BrokenScreen = lazy(() =>
  import('../crash/BrokenScreen').then((module) => ({ default: module.BrokenScreen })),
);

/** Measures the safe area again inside the padding, so that screens don't leave space for the bars twice. */
function ScreenFrame({ children }: { children: ReactNode }) {
  const frame = useSafeAreaFrame();
  const around = useSafeAreaInsets();
  const insets = deviceInfo.os === 'android' ? NO_INSETS : around;
  return (
    <SafeAreaProvider initialMetrics={{ frame, insets }}>
      <Suspense fallback={<PageLoader title="Loading..." />}>
        <ErrorBoundary fallback={(tryAgain) => <BrokenScreen onTryAgain={tryAgain} />}>
          {children}
        </ErrorBoundary>
      </Suspense>
    </SafeAreaProvider>
  );
}

type LayoutProps = {
  route: { key: string };
  navigation: { getState: () => { routes: readonly { key: string }[] } };
  options: NativeStackNavigationOptions;
  children: ReactNode;
};

/** Wraps each screen. The first screen of a stack has no animation. */
const inFrame = ({ route, navigation, options, children }: LayoutProps) => (
  <ScreenFrame>
    <Entrance options={navigation.getState().routes[0]?.key === route.key ? undefined : options}>
      {options.presentation && <SheetStatusBar isWholePage={options.presentation !== 'modal'} />}
      {children}
    </Entrance>
  </ScreenFrame>
);

/** The screens of a route list. Each screen's code loads when it first opens. */
export const screensOf = (Stack: ReturnType<typeof createStack>, entries: readonly RouteEntry[]) =>
  entries.map((entry) => (
    <Stack.Screen
      key={entry.name}
      name={entry.name}
      getComponent={entry.getComponent}
      layout={inFrame}
      options={entry.options as NativeStackNavigationOptions}
      initialParams={entry.initialParams}
    />
  ));
