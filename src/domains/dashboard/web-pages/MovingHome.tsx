import { settings } from '@/app/settings';
import { WebView } from '@/auth/webview';
import { NavigationContainer } from '@/components/navigation-container';
import { pageStyle } from './pageStyle';
import { useMovingHome } from './useMovingHome';

const source = { uri: `${settings.accountWebUrl}/account/moving-home` };

/** The class is that of a banner on the page. */
const style = pageStyle('header, footer, .css-lxhiz8 { display: none !important; }');

/** The moving-home page. Where it leads to something that the app has itself, the app takes over. */
export function MovingHome() {
  const { admit, follow } = useMovingHome();
  return (
    <NavigationContainer title="Moving home" scrollable={false} fullWidth>
      <WebView
        includeAuthToken
        source={source}
        setSupportMultipleWindows={false}
        injectedJavaScript={style}
        onShouldStartLoadWithRequest={admit}
        onNavigationStateChange={follow}
      />
    </NavigationContainer>
  );
}
