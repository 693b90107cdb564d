import { buildSettings } from '@/core/buildSettings';
import { WebScreen } from '@/components/web-screen';
import { useMovingHome } from './useMovingHome';

/** The moving-home page. Where it leads to something that the app has itself, the app takes over. */
export function MovingHome() {
  const { admit, follow } = useMovingHome();
  return (
    <WebScreen
      title="Moving home"
      uri={`${buildSettings.accountWebUrl}/account/moving-home`}
      // The class is that of a banner on the page.
      css="header, footer, .css-lxhiz8 { display: none !important; }"
      setSupportMultipleWindows={false}
      onShouldStartLoadWithRequest={admit}
      onNavigationStateChange={follow}
    />
  );
}
