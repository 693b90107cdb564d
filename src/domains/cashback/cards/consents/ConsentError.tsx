/*
 * Shows the error message for a failed consent step, with one button that leads out. The route's
 * `type` selects the text, and together with `walletId` it also selects where the button goes.
 */
import { RootNavigation, useRouteParams } from '@/core/navigation';
import { useNavigateOnPress } from '@/components/hooks';
import { MessageScreen } from '@/components/message-screen';
import { Button } from '@/design-system/first';
import { ErrorIllustration } from '@/design-system/illustrations';
import { WalletRoutes } from '../../wallet/routeNames';
import { CardsRoutes } from '../routeNames';
import { useConsentsOffered } from './useConsentsOffered';

export const TEST = { SCREEN: 'open-banking-error-screen' };

export const ErrorType = {
  UNABLE_TO_LOAD: 'UNABLE_TO_LOAD',
  UNABLE_TO_ACCEPT: 'UNABLE_TO_ACCEPT',
  UNABLE_TO_REVOKE: 'UNABLE_TO_REVOKE',
  UNKNOWN: 'UNKNOWN',
} as const;

/**
 * The other types have no entry, so looking them up gives undefined, which selects the loading
 * text and can lead back to the settings.
 */
const messages: Record<string, string> = {
  UNABLE_TO_ACCEPT: 'We could not process your open banking consent. Please try again later.',
  UNABLE_TO_REVOKE: 'We could not revoke your open banking consent. Please try again later.',
};

export function ConsentError() {
  const { type, walletId } = useRouteParams(CardsRoutes.OpenBankingConsentError);
  // Called for what the hook does by itself; its result isn't needed here.
  useConsentsOffered();
  const openDashboard = useNavigateOnPress(WalletRoutes.Dashboard);
  // The button uses this only if there is a wallet id, so the empty fallback merely satisfies the
  // type. UNABLE_TO_LOAD with wallet w-1 leads to that wallet's settings, while UNABLE_TO_REVOKE
  // leads to the dashboard.
  const openSettings = () => RootNavigation.leaveMessage(WalletRoutes.Settings, { walletId: walletId ?? '' });
  const message = messages[type];
  return (
    <MessageScreen
      testID={TEST.SCREEN}
      picture={ErrorIllustration}
      title="Something went wrong"
      text={message ?? 'We could not load your open banking consents. Please try again later.'}
    >
      <Button onPress={message || !walletId ? openDashboard : openSettings}>Back</Button>
    </MessageScreen>
  );
}
