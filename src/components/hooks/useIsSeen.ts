import { useIsFocused } from '@react-navigation/native';
import { useAppState } from '@/core/platform/app-state';

/**
 * Whether the screen has the focus and the app isn't in the background. A short interruption, such as a prompt of the
 * phone, changes nothing.
 */
export function useIsSeen() {
  const isFocused = useIsFocused();
  const isAway = useAppState() === 'background';
  return isFocused && !isAway;
}
