import { TabRoutes, useNavigation } from '@/core/navigation';

/** Closes the current screen. One without another beneath it, as after a link, leads to the Home tab, or where `otherwise` leads. */
export function useGoBack(otherwise?: () => void) {
  const { canGoBack, goBack, isFocused, openTab } = useNavigation();
  return {
    handleGoBack() {
      if (canGoBack()) goBack();
      // After a double press the screen is closed already.
      else if (isFocused()) (otherwise ?? (() => openTab(TabRoutes.Home)))();
    },
  };
}
