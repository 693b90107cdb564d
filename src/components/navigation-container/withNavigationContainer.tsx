import type { ComponentType } from 'react';
import { NavigationContainer, type NavigationContainerProps } from './NavigationContainer';

/** Wraps a screen in a `NavigationContainer`, whose options may depend on the screen's props. */
export const withNavigationContainer =
  <Known extends object>(options: NavigationContainerProps | ((props: Known) => NavigationContainerProps)) =>
  <Props extends Known>(Screen: ComponentType<Props>) =>
    function FramedScreen(props: Props) {
      return (
        <NavigationContainer {...(typeof options === 'function' ? options(props) : options)}>
          <Screen {...props} />
        </NavigationContainer>
      );
    };
