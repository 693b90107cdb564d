/*
 * Shows the platform's spinner in the theme's heading colour unless the caller passes `color`.
 */
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { useTheme } from './ThemeProvider';

export function Loader(props: ActivityIndicatorProps) {
  const { typography } = useTheme();
  return <ActivityIndicator color={typography.heading} {...props} />;
}
