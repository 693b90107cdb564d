/*
 * Turns presses on the contact options into navigation, with route parameters for calls and live
 * chat.
 */
import { useNavigation } from '@/core/navigation';
import { SupportRoutes } from '../routeNames';
import type { PhoneCall } from './types';

/** Opens the screens of the contact options. */
export function useContactScreens() {
  const { navigate } = useNavigation();
  return {
    // `phoneCall` may be undefined; the screen then looks for a number itself.
    onCallUsPress: (phoneCall?: PhoneCall) => navigate(SupportRoutes.CallUs, { phoneCall }),
    onLiveChatPress: (intent: string) => navigate(SupportRoutes.LiveChat, { intent }),
    onEmailUsPress: () => navigate(SupportRoutes.EmailUsTopic),
  };
}
