import { TabRoutes, useNavigation } from '@/core/navigation';

/** Closes the current screen. One without another beneath it, as after a link, leads to the Home tab. */
export function useGoBack() {
  const { canGoBack, goBack, openTab } = useNavigation();
  return { handleGoBack: () => (canGoBack() ? goBack() : openTab(TabRoutes.Home)) };
}
