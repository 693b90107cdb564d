import { NavigationContainer, type NavigationAction, type Theme } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useCallback, useMemo, useRef, useState, type ReactNode } from 'react';
import { pageTypeMap } from '@/shell/pageTypes';
import { useTrackPage } from '@/core/analytics/useTracking';
import { captureException, getRoutingInstrumentation, setRouteName } from '@/core/crash';
import { NavigationHandle, navigationRef } from '@/core/navigation';
import { useDefaultBack } from '@/core/platform/back-button';
import { hideBootSplash } from '@/core/platform/boot-splash';
import { customerNavigationEntity } from '@/auth/analytics';
import { palette, useTheme } from '@/design-system/first';
import { linkingAtom } from './linking/linkingAtom';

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

/** A press that leads nowhere looks like a broken app. */
function reportNowhere({ type, payload }: Readonly<NavigationAction>) {
  // There is nothing wrong with going back where nothing lies beneath.
  if (!payload || !('name' in payload)) return;
  const error = new Error(`No screen opens for ${type} ${payload.name}`);
  console.error(error.message);
  captureException(error);
}

type Props = {
  /** Each root has its own: when one closes, the other can still be moved. */
  handle?: typeof navigationRef;
  children: ReactNode;
};

/** The one navigation container of a root. It tells the reports and the analytics which screen is in front. */
export function AppNavigation({ handle = navigationRef, children }: Props) {
  const linking = useAtomValue(linkingAtom);
  // Links are opened by the app's own rules, so that the container must not take the address for its first screen.
  const [isReady, setReady] = useState(false);
  const theme = useNavigationTheme();
  const trackPage = useTrackPage();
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
      setReady(true);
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
      // Links lead into the app's own root.
      linking={isReady && handle === navigationRef ? linking : undefined}
      theme={theme}
      // The browser's tab says "QV", and not what a screen is called in here.
      documentTitle={{ enabled: false }}
      onReady={onReady}
      onStateChange={onStateChange}
      onUnhandledAction={reportNowhere}
    >
      <NavigationHandle value={handle}>{children}</NavigationHandle>
    </NavigationContainer>
  );
}
