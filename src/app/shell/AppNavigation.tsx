import { NavigationContainer, type Theme } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useMemo, useRef, type ReactNode } from 'react';
import { getRoutingInstrumentation, setRouteName } from '@/app/crash';
import { navigationRef } from '@/app/navigation';
import { hideBootSplash } from '@/app/platform/boot-splash';
import { palette, useTheme } from '@/design-system/first';
import { linkingAtom } from './linking';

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

/** The one navigation container of a root. It tells the reports and the analytics which screen is in front. */
export function AppNavigation({ children }: { children: ReactNode }) {
  const linking = useAtomValue(linkingAtom);
  const theme = useNavigationTheme();
  const routeName = useRef<string>(undefined);

  const onReady = () => {
    try {
      routeName.current = navigationRef.getCurrentRoute()?.name;
      getRoutingInstrumentation().registerNavigationContainer(navigationRef);
    } finally {
      hideBootSplash();
    }
  };
  const onStateChange = () => {
    const name = navigationRef.getCurrentRoute()?.name;
    if (!name || name === routeName.current) return;
    routeName.current = name;
    setRouteName(name);
  };

  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linking}
      theme={theme}
      onReady={onReady}
      onStateChange={onStateChange}
    >
      {children}
    </NavigationContainer>
  );
}
