export { NavigationContainer, type NavigationContainerProps } from './NavigationContainer';
