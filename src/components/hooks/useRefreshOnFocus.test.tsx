import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { useRefreshOnFocus } from '.';

const Stack = createNativeStackNavigator();

test('news is asked for after the answer that is on its way, which may not know of it', async () => {
  const answers: (() => void)[] = [];
  const refetch = () => new Promise<void>((resolve) => answers.push(resolve));
  let refresh = () => Promise.resolve();
  function Wallet() {
    refresh = useRefreshOnFocus({ refetch });
    return null;
  }
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Wallet" component={Wallet} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => void refresh());
  expect(answers).toHaveLength(1);
  await act(async () => answers[0]!());
  expect(answers).toHaveLength(2);
});
