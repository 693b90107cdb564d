import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AccountGuard } from '@/app/account/AccountGuard';
import { TrackingProvider } from '@/app/analytics/TrackingProvider';
import { SentryProvider } from '@/app/crash';
import { AppVersionCheck } from '@/app/version/AppVersionCheck';
import { useSetGroupAccount } from '@/auth/account/group';
import { SecureAccessGuard } from '@/auth/lock/SecureAccessGuard';
import { useE2EDeepLinkHandler } from '@/auth/testActions/useE2EDeepLinkHandler';
import { RefreshTokensProvider } from '@/auth/tokens/RefreshTokensProvider';
import { ToastProvider } from '@/components/toasts';
import { LegacyProvider, NativeUIProvider } from '@/design-system/mode';
import { AppNavigation } from './AppNavigation';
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
          <SafeAreaProvider>
            <ToastProvider>
              <RefreshTokensProvider>
                <LegacyProvider>
                  <AppVersionCheck>
                    <SecureAccessGuard>
                      <AccountGuard>
                        <AppNavigation>{children}</AppNavigation>
                      </AccountGuard>
                    </SecureAccessGuard>
                  </AppVersionCheck>
                </LegacyProvider>
              </RefreshTokensProvider>
            </ToastProvider>
          </SafeAreaProvider>
        </TrackingProvider>
      </SentryProvider>
    </NativeUIProvider>
  );
}
