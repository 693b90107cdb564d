/*
 * Shows the web page for booking a smart meter, and leaves for the Home tab on the header's way
 * back or when the page posts a goBack message.
 */
import { TabRoutes, useNavigation } from '@/core/navigation';
import { buildSettings } from '@/core/buildSettings';
import { WebScreen } from '@/components/web-screen';

/** Whether the page has posted that the customer wants to close it. */
function isGoBack(data: string) {
  try {
    // Text that isn't JSON throws here, and so does a bare null when it is destructured. Both
    // count as no request to close.
    const { message } = JSON.parse(data) as { message?: unknown };
    return message === 'goBack';
  } catch {
    return false;
  }
}

export function SmartMeterBookingScreen() {
  const { openTab, openTabAtStart } = useNavigation();
  // Home is opened last, so that it is the tab left showing.
  const goHome = () => {
    openTabAtStart(TabRoutes.Services);
    openTab(TabRoutes.Home);
  };
  return (
    <WebScreen
      title="Book your installation"
      onGoBack={goHome}
      uri={`${buildSettings.accountWebUrl}/energy/smart/upgrade`}
      onMessage={({ nativeEvent: { data } }) => {
        if (isGoBack(data)) goHome();
      }}
    />
  );
}
