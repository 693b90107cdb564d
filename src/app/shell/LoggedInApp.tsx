import { LoggedInFeatureFlagsProvider } from '@/app/flags/LoggedInFeatureFlagsProvider';
import { GraphQLClientProvider } from '@/app/graphql/client';
import { PrepareHome } from '@/domains/dashboard';
import { RootNavigator } from './navigators/RootNavigator';

/** What only a customer who is logged in needs. It is a bundle of its own, so that the first screen doesn't wait for it. */
export default function LoggedInApp() {
  return (
    <GraphQLClientProvider>
      <PrepareHome />
      <LoggedInFeatureFlagsProvider>
        <RootNavigator />
      </LoggedInFeatureFlagsProvider>
    </GraphQLClientProvider>
  );
}
