import type { ReactNode } from 'react';
import { AccountGuard } from '@/app/account/AccountGuard';
import { TrackingProvider } from '@/app/analytics/TrackingProvider';
import { SentryProvider } from '@/app/crash';
import { PushNotificationsProvider } from '@/app/push';
import { AppVersionCheck } from '@/app/version/AppVersionCheck';
import { useSetGroupAccount } from '@/auth/account/group';
import { SecureAccessGuard } from '@/auth/lock/SecureAccessGuard';
import { useE2EDeepLinkHandler } from '@/auth/testActions/useE2EDeepLinkHandler';
import { RefreshTokensProvider } from '@/auth/tokens/RefreshTokensProvider';
import { ToastProvider } from '@/components/toasts';
import { LegacyProvider, NativeUIProvider } from '@/design-system/mode';
import { AppNavigation } from './AppNavigation';
import { GestureRoot } from './GestureRoot';
import { useIncomingLinks } from './linking/incomingLinks';

/** What both roots stand in. The order counts: each layer relies on those around it. */
export function RootApp({ children }: { children: ReactNode }) {
  useE2EDeepLinkHandler();
  useSetGroupAccount();
  useIncomingLinks();
  return (
    <NativeUIProvider>
      <SentryProvider>
        <TrackingProvider>
          <PushNotificationsProvider>
            <ToastProvider>
              <RefreshTokensProvider>
                <LegacyProvider>
                  <AppVersionCheck>
                    <SecureAccessGuard>
                      <AccountGuard>
                        <GestureRoot>
                          <AppNavigation>{children}</AppNavigation>
                        </GestureRoot>
                      </AccountGuard>
                    </SecureAccessGuard>
                  </AppVersionCheck>
                </LegacyProvider>
              </RefreshTokensProvider>
            </ToastProvider>
          </PushNotificationsProvider>
        </TrackingProvider>
      </SentryProvider>
    </NativeUIProvider>
  );
}
