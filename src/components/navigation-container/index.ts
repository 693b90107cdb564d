export { KeyboardSpace } from './KeyboardSpace';
export { InView } from './InView';
export { NavigationContainer, type NavigationContainerProps } from './NavigationContainer';
export { SafePage } from './SafePage';
export { ScrollView } from './ScrollView';
export { withNavigationContainer } from './withNavigationContainer';
