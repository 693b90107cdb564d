import { LoggedInFeatureFlagsProvider } from '@/shell/flags/LoggedInFeatureFlagsProvider';
import { GraphQLClientProvider } from '@/core/graphql/client';
import { PrepareHome } from '@/domains/dashboard';
import { RootNavigator } from './navigators/RootNavigator';
import { useDeviceRegistration } from './push/useDeviceRegistration';

/** A component of its own, so that the request's progress doesn't draw the app again. */
function RegisterDevice() {
  useDeviceRegistration();
  return null;
}

/** The logged-in part of the app. It is a bundle of its own, so that the first screen doesn't wait for it. */
export default function LoggedInApp() {
  return (
    <GraphQLClientProvider>
      <PrepareHome />
      <LoggedInFeatureFlagsProvider>
        <RootNavigator />
      </LoggedInFeatureFlagsProvider>
      <RegisterDevice />
    </GraphQLClientProvider>
  );
}
