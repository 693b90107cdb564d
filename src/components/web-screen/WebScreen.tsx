import type { ComponentProps } from 'react';
import { WebView } from '@/components/web-view';
import { NavigationContainer, type NavigationContainerProps } from '../navigation-container';

type Props = Omit<ComponentProps<typeof WebView>, 'source' | 'style'> &
  Pick<NavigationContainerProps, 'title' | 'onGoBack'> & {
    uri: string;
    /** Changes the look of the page, such as by hiding its own header. */
    css?: string;
  };

/** A screen with a web page, which scrolls by itself and reaches the screen's edges. */
export const WebScreen = ({ title, onGoBack, uri, css, ...page }: Props) => (
  <NavigationContainer title={title} onGoBack={onGoBack} scrollable={false} fullWidth>
    <WebView source={{ uri }} injectedJavaScript={css && styleScript(css)} {...page} />
  </NavigationContainer>
);

const styleScript = (css: string) => `
const style = document.createElement('style');
style.textContent = ${JSON.stringify(css)};
document.head.append(style);
`;
