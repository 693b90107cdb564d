/*
 * Shows the login page until an error is set, then an error screen in its place. The useLogIn hook
 * owns the attempt, and startAgain leaves this screen for the first one of the stack, so a retry
 * begins with a new attempt.
 */
import { View } from 'react-native';
import { NavigationContainer } from '@/components/navigation-container';
import { useLogIn } from './useLogIn';
import { WebLogin } from './WebLogin';
import { WebLoginError } from './WebLoginError';

export const TEST = { SCREEN: 'auth-oAuth-login-screen' };

export function LogInScreen() {
  const { uri, error, onLoginCallback, onError, startAgain } = useLogIn();
  return (
    <NavigationContainer title="Log in" collapsed scrollable={false}>
      <View style={{ flex: 1 }} testID={TEST.SCREEN}>
        {error ? (
          <WebLoginError error={error} reload={startAgain} />
        ) : (
          <WebLogin uri={uri} onLoginCallback={onLoginCallback} onError={onError} />
        )}
      </View>
    </NavigationContainer>
  );
}
