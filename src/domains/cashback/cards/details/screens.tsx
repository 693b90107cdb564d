import { lazy, Suspense, type ComponentType } from 'react';
import { PageLoader } from '@/components/loading';
import { NavigationContainer } from '@/components/navigation-container';
import type * as Decrypting from './secretScreens';

type Screens = typeof Decrypting;

/**
 * Loads the decryption library with the first screen that shows a card's secrets. These screens come from one file,
 * since code that two lazily loaded files share would be loaded with the app.
 */
const onDemand = (choose: (screens: Screens) => ComponentType) => {
  const Screen = lazy(async () => ({ default: choose(await import('./secretScreens')) }));
  return () => (
    <Suspense
      fallback={
        <NavigationContainer title="Card details">
          <PageLoader title="Loading your card details" />
        </NavigationContainer>
      }
    >
      <Screen />
    </Suspense>
  );
};

export const ViewCardDetails = onDemand((screens) => screens.ViewCardDetails);
export const ViewPin = onDemand((screens) => screens.ViewPin);
