import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { Suspense, useState, type ReactNode } from 'react';
import { SafeAreaProvider, useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RouteEntry } from '@/core/navigation';
import { deviceInfo } from '@/core/platform/device';
import { SheetStatusBar } from '@/design-system/mode';
import { entranceOf } from './entrance';

export const createStack = () => createNativeStackNavigator<Record<string, object | undefined>>();

const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 };

/** Android draws behind its bars, so that a root stack's content is padded there. */
export function useContentStyle(): NativeStackNavigationOptions['contentStyle'] {
  const { top, right, bottom, left } = useSafeAreaInsets();
  return deviceInfo.os === 'android'
    ? { flex: 1, paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left }
    : { flex: 1 };
}

/** Measures the safe area anew inside what is padded already, so that no screen keeps clear of the bars twice. */
function ScreenFrame({ animation, children }: { animation?: string; children: ReactNode }) {
  // What it came in with: the screen doesn't move again when another one has gone from beneath it.
  const [entrance] = useState(() => entranceOf(animation));
  const frame = useSafeAreaFrame();
  const around = useSafeAreaInsets();
  const insets = deviceInfo.os === 'android' ? NO_INSETS : around;
  return (
    <SafeAreaProvider initialMetrics={{ frame, insets }} style={entrance}>
      <Suspense fallback={null}>{children}</Suspense>
    </SafeAreaProvider>
  );
}

type LayoutProps = {
  route: { key: string };
  navigation: { getState: () => { routes: readonly { key: string }[] } };
  options: NativeStackNavigationOptions;
  children: ReactNode;
};

/** The first screen of a stack is there when the stack is. */
const inFrame = ({ route, navigation, options, children }: LayoutProps) => (
  <ScreenFrame animation={navigation.getState().routes[0]?.key === route.key ? undefined : options.animation}>
    {options.presentation && <SheetStatusBar isWholePage={options.presentation !== 'modal'} />}
    {children}
  </ScreenFrame>
);

/** The screens of a route list. Each one's code loads when it first opens. */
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
