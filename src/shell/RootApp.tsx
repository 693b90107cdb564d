/*
 * Wraps a root's content in the providers and guards that both roots share, with the navigation
 * container innermost. The props go unchanged to AppNavigation: GoogleWalletApp passes a handle of
 * its own, while App passes none and so gets navigationRef. Watch stands beside the provider tree,
 * so its hooks run for each root that is mounted.
 */
import type { ComponentProps } from 'react';
import { AccountGuard } from '@/shell/account/AccountGuard';
import { TrackingProvider } from '@/core/analytics/TrackingProvider';
import { AppVersionCheck } from '@/shell/version/AppVersionCheck';
import { useSetGroupAccount } from '@/core/session/account/group';
import { SecureAccessGuard } from '@/auth/lock/SecureAccessGuard';
import { useE2EDeepLinkHandler } from '@/auth/testActions/useE2EDeepLinkHandler';
import { RefreshTokensProvider } from '@/core/session/tokens/RefreshTokensProvider';
import { ToastProvider } from '@/components/toasts';
import { LegacyProvider, NativeUIProvider } from '@/design-system/mode';
import { AppNavigation } from './AppNavigation';
import { SentryProvider } from './crash/SentryProvider';
import { GestureRoot } from './GestureRoot';
import { useIncomingLinks } from './linking/incomingLinks';
import { InAppNotifications } from './push/InAppNotifications';
import { PushNotificationsProvider } from './push/PushNotificationsProvider';
import { useRecovery } from './useRecovery';

/** Watches what happens outside of the app. A component of its own, so that a change doesn't draw the app again. */
function Watch() {
  // These hooks run outside NativeUIProvider and all that it contains. One that needs a context
  // from there, such as toasts or tracking, would have to be called inside the tree.
  useE2EDeepLinkHandler();
  useSetGroupAccount();
  // In App this first runs after useLaunchLink has let the app open, since RootApp isn't drawn
  // before that. GoogleWalletApp has no such wait.
  useIncomingLinks();
  useRecovery();
  return null;
}

/** The providers of both roots. Their order matters: each one uses those around it. */
export const RootApp = (props: ComponentProps<typeof AppNavigation>) => (
  <>
    <NativeUIProvider>
      <SentryProvider>
        <TrackingProvider>
          <PushNotificationsProvider>
            <ToastProvider>
              <RefreshTokensProvider>
                <LegacyProvider>
                  <AppVersionCheck>
                    <SecureAccessGuard>
                      <InAppNotifications />
                      <AccountGuard>
                        <GestureRoot>
                          <AppNavigation {...props} />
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
    <Watch />
  </>
);
