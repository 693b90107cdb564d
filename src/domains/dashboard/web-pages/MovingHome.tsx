import { buildSettings } from '@/core/buildSettings';
import { WebScreen } from '@/components/web-screen';
import { useMovingHome } from './useMovingHome';

/** The page about moving home. If it leads to a page that the app has as a screen, the screen opens instead. */
export function MovingHome() {
  const { admit, follow } = useMovingHome();
  return (
    <WebScreen
      title="Moving home"
      uri={`${buildSettings.accountWebUrl}/account/moving-home`}
      // The class belongs to a banner on the page.
      css="header, footer, .css-lxhiz8 { display: none !important; }"
      setSupportMultipleWindows={false}
      onShouldStartLoadWithRequest={admit}
      onNavigationStateChange={follow}
    />
  );
}
