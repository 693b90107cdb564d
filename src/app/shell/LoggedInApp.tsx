import { useState } from 'react';
import { LoggedInFeatureFlagsProvider } from '@/app/flags/LoggedInFeatureFlagsProvider';
import { GraphQLClientProvider } from '@/app/graphql/client';
import { usePrepareHome } from '@/domains/dashboard';
import { RootNavigator } from './navigators/RootNavigator';
import { publishRoutes } from './publishRoutes';

/** What only a customer who is logged in needs. It is a bundle of its own, so that the first screen doesn't wait for it. */
export default function LoggedInApp() {
  useState(publishRoutes);
  usePrepareHome();
  return (
    <GraphQLClientProvider>
      <LoggedInFeatureFlagsProvider>
        <RootNavigator />
      </LoggedInFeatureFlagsProvider>
    </GraphQLClientProvider>
  );
}
