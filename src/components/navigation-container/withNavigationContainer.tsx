import type { ComponentType } from 'react';
import { NavigationContainer, type NavigationContainerProps } from './NavigationContainer';

/** Puts a screen into the frame. The frame's options may follow from the screen's properties. */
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
