import { useIsFocused } from '@react-navigation/native';
import { useAppState } from '@/core/platform/app-state';

/** Whether the screen is in front and the app isn't away. What only lies over the app for a moment changes nothing. */
export function useIsSeen() {
  const isFocused = useIsFocused();
  const isAway = useAppState() === 'background';
  return isFocused && !isAway;
}
