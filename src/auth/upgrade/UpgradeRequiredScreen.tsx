/*
 * Tells the customer that the app is too old and offers one way on, a button that opens the store
 * page. If the page can't be opened, a dialog says so and the screen stays.
 */
import { useEffect } from 'react';
import type { ViewProps } from 'react-native';
import { hideBootSplash } from '@/core/platform/boot-splash';
import { deviceInfo } from '@/core/platform/device';
import { showDialog } from '@/core/platform/dialog';
import { openStorePage } from '@/core/platform/links';
import { ErrorDisplay } from '@/auth/components/ErrorDisplay';
import { RootContainer } from '@/auth/components/RootContainer';
import { Button } from '@/design-system/first';

export const TEST = { SCREEN: 'upgrade-required-screen' };

const ERROR = { message: 'Newer version available', description: 'Please update this application.' };

/** Replaces the whole app, its navigation included, until the customer has updated it. */
export function UpgradeRequiredScreen(props: ViewProps) {
  const storeName = deviceInfo.os === 'ios' ? 'App Store' : 'PlayStore';
  // React takes what an effect returns for its clean-up, so hideBootSplash can be passed like this
  // only while it returns nothing or a function.
  useEffect(hideBootSplash, []);
  const openStore = () =>
    openStorePage().catch(() => showDialog({ title: `Could not open app in the ${storeName}.` }));
  return (
    <RootContainer testID={TEST.SCREEN} middle={<ErrorDisplay error={ERROR} />} {...props}>
      <Button type="secondary" onPress={openStore}>
        Go to {storeName}
      </Button>
    </RootContainer>
  );
}
