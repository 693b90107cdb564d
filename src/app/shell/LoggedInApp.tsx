import { useState } from 'react';
import { GraphQLClientProvider } from '@/app/graphql/client';
import { RootNavigator } from './navigators/RootNavigator';
import { publishRoutes } from './publishRoutes';

/** What only a customer who is logged in needs. It is a bundle of its own, so that the first screen doesn't wait for it. */
export default function LoggedInApp() {
  useState(publishRoutes);
  return (
    <GraphQLClientProvider>
      <RootNavigator />
    </GraphQLClientProvider>
  );
}
