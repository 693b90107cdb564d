import { NavigationContainer, type NavigationAction, type Theme } from '@react-navigation/native';
import { useCallback, useMemo, useRef, type ReactNode } from 'react';
import { pageTypeMap } from '@/shell/pageTypes';
import { trackPage } from '@/core/analytics/tracker';
import { captureException, getRoutingInstrumentation, setRouteName } from '@/core/crash';
import { NavigationHandle, navigationRef } from '@/core/navigation';
import { useDefaultBack } from '@/core/platform/back-button';
import { hideBootSplash } from '@/core/platform/boot-splash';
import { customerNavigationEntity } from '@/auth/analytics';
import { palette, useTheme } from '@/design-system/first';
import { useLinking } from './linking/useLinking';

function useNavigationTheme(): Theme {
  const { dark, colors, fonts } = useTheme();
  return useMemo(
    () => ({
      dark,
      colors: {
        background: colors.surface,
        card: colors.surface,
        border: dark ? palette.codGray80 : palette.codGray10,
        notification: palette.maroonFlush,
        primary: colors.primary,
        text: colors.text,
      },
      fonts: { regular: fonts.regular, medium: fonts.medium, bold: fonts.medium, heavy: fonts.medium },
    }),
    [dark, colors, fonts],
  );
}

/** Reports a move to a route that doesn't exist. To the customer the app would seem broken. */
function reportNowhere({ type, payload }: Readonly<NavigationAction>) {
  // Going back from the first screen isn't an error.
  if (!payload || !('name' in payload)) return;
  const error = new Error(`No screen opens for ${type} ${payload.name}`);
  console.error(error.message);
  captureException(error);
}

type Props = {
  /** Each root has a handle of its own, so that one still works when the other closes. */
  handle?: typeof navigationRef;
  children: ReactNode;
};

/** A root's navigation container. It passes the current screen to crash reports and analytics. */
export function AppNavigation({ handle = navigationRef, children }: Props) {
  const { linking, start: startLinking } = useLinking(handle);
  const theme = useNavigationTheme();
  const routeName = useRef<string>(undefined);
  const goBack = useCallback(() => {
    const canGoBack = handle.isReady() && handle.canGoBack();
    if (canGoBack) handle.goBack();
    return canGoBack;
  }, [handle]);
  useDefaultBack(
    goBack,
    useCallback(() => handle.isReady() && (handle.getRootState()?.index ?? 0) > 0, [handle]),
  );

  const onReady = () => {
    try {
      const first = handle.getCurrentRoute()?.name;
      routeName.current = first;
      if (first) setRouteName(first);
      getRoutingInstrumentation().registerNavigationContainer(handle);
    } finally {
      startLinking();
      hideBootSplash();
    }
  };
  const onStateChange = () => {
    const name = handle.getCurrentRoute()?.name;
    if (!name || name === routeName.current) return;
    routeName.current = name;
    setRouteName(name);
    trackPage(name, undefined, { contexts: [customerNavigationEntity({ page_type: pageTypeMap[name] })] });
  };

  return (
    <NavigationContainer
      ref={handle}
      linking={linking}
      theme={theme}
      // Keeps the title of the browser's tab, instead of the route's name.
      documentTitle={{ enabled: false }}
      onReady={onReady}
      onStateChange={onStateChange}
      onUnhandledAction={reportNowhere}
    >
      <NavigationHandle value={handle}>{children}</NavigationHandle>
    </NavigationContainer>
  );
}
