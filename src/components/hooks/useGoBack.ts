import { TabRoutes, useNavigation } from '@/core/navigation';

/** Closes the current screen. One without another beneath it, as after a link, leads Home, or where `otherwise` leads. */
export function useGoBack(otherwise?: () => void) {
  const { canGoBack, goBack, isFocused, openTab } = useNavigation();
  return {
    handleGoBack() {
      if (canGoBack()) goBack();
      // After a double press the screen is closed already.
      else if (!isFocused()) return;
      else if (otherwise) otherwise();
      else openTab(TabRoutes.Home);
    },
  };
}
