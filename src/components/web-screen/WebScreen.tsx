import type { ComponentProps } from 'react';
import { HIDE_WEB_APP_HEADER_AND_FOOTER_CSS, WebView } from '@/components/web-view';
import { NavigationContainer, type NavigationContainerProps } from '../navigation-container';

type Props = Omit<ComponentProps<typeof WebView>, 'source' | 'style'> &
  Pick<NavigationContainerProps, 'title' | 'onGoBack'> & {
    uri: string;
    /** Changes the look of the page. By default, it hides the header and footer of the account web app. */
    css?: string;
  };

/** A screen with a web page, which scrolls by itself and reaches the screen's edges. */
export const WebScreen = ({
  title,
  onGoBack,
  uri,
  css = HIDE_WEB_APP_HEADER_AND_FOOTER_CSS,
  ...page
}: Props) => (
  <NavigationContainer title={title} onGoBack={onGoBack} scrollable={false} fullWidth>
    <WebView source={{ uri }} injectedJavaScript={styleScript(css)} {...page} />
  </NavigationContainer>
);

const styleScript = (css: string) => `
const style = document.createElement('style');
style.textContent = ${JSON.stringify(css)};
document.head.append(style);
`;
