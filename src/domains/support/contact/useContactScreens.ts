import { useNavigation } from '@/core/navigation';
import { SupportRoutes } from '../routeNames';
import type { PhoneCall } from './types';

/** Where the ways to reach somebody lead within the help. */
export function useContactScreens() {
  const { navigate } = useNavigation();
  return {
    onCallUsPress: (phoneCall?: PhoneCall) => navigate(SupportRoutes.CallUs, { phoneCall }),
    onLiveChatPress: (intent: string) => navigate(SupportRoutes.LiveChat, { intent }),
    onEmailUsPress: () => navigate(SupportRoutes.EmailUsTopic),
  };
}
