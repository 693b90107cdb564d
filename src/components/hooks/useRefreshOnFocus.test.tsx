/*
 * Checks when useRefreshOnFocus sends requests: at the visit that the first render counts as, and
 * when its returned function is called. The queries are plain objects whose refetch the tests
 * control.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { useRefreshOnFocus } from '.';

const Stack = createNativeStackNavigator();

function open(query: Parameters<typeof useRefreshOnFocus>[0]) {
  // Each render replaces refresh with the hook's latest function.
  const shown = { refresh: () => Promise.resolve() };
  function Wallet() {
    shown.refresh = useRefreshOnFocus(query);
    return null;
  }
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Wallet" component={Wallet} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  return shown;
}

test('a query that was refused for want of a code is refetched on demand, not at a visit', async () => {
  const refetch = jest.fn(() => Promise.resolve());
  const shown = open({
    refetch,
    error: new CombinedGraphQLErrors({ errors: [{ message: 'SCA is required' }] }),
  });
  // The error marks the query as waiting for a code, so the visit leaves it out.
  expect(refetch).not.toHaveBeenCalled();
  await act(shown.refresh);
  expect(refetch).toHaveBeenCalledTimes(1);
});

test('a refetch on demand waits for the running request, whose answer may be older', async () => {
  const answers: (() => void)[] = [];
  const refetch = () => new Promise<void>((resolve) => answers.push(resolve));
  const { refresh } = open({ refetch });
  // Not awaited here, since refresh can't finish before the visit's request is answered below.
  await act(async () => void refresh());
  // This is the visit's own request. The second follows only after its answer.
  expect(answers).toHaveLength(1);
  await act(async () => answers[0]!());
  expect(answers).toHaveLength(2);
});
