import { useState } from 'react';
import { GraphQLClientProvider } from '@/app/graphql/client';
import { useMessagingCustomer } from '@/domains/dashboard';
import { RootNavigator } from './navigators/RootNavigator';
import { publishRoutes } from './publishRoutes';

/** What only a customer who is logged in needs. It is a bundle of its own, so that the first screen doesn't wait for it. */
export default function LoggedInApp() {
  useState(publishRoutes);
  useMessagingCustomer();
  return (
    <GraphQLClientProvider>
      <RootNavigator />
    </GraphQLClientProvider>
  );
}
