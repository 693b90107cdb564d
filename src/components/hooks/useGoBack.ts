import { TabRoutes, useNavigation } from '@/core/navigation';

/** Closes the current screen. One that a link opened by itself has nothing beneath it, and leads home. */
export function useGoBack() {
  const { canGoBack, goBack, openTab } = useNavigation();
  return { handleGoBack: () => (canGoBack() ? goBack() : openTab(TabRoutes.Home)) };
}
