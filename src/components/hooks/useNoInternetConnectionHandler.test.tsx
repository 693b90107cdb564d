/*
 * Runs the connection hook in a real navigator and compares the stack of routes after the phone
 * goes offline and online. The phone's state is the input, the hook opens the no-internet screen,
 * and that screen's button closes it through useGoBack, so the tests cover both hooks together.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Button } from 'react-native';
import { navigationRef } from '@/core/navigation';
import { phone } from '@/core/platform/phone-panel/phone';
import { useGoBack, useNoInternetConnectionHandler } from '.';

const Stack = createNativeStackNavigator();

function NoInternet() {
  const { handleGoBack } = useGoBack();
  return <Button title="OK" onPress={handleGoBack} />;
}

/** Runs the hook around the screens, as the root navigator does. */
function Host() {
  // Called outside the screens, so it goes on working whichever of them is in front.
  useNoInternetConnectionHandler();
  return (
    <Stack.Navigator>
      <Stack.Screen name="Bills">{() => null}</Stack.Screen>
      <Stack.Screen name="NoInternetConnectionScreen" component={NoInternet} />
      <Stack.Screen name="Payment">{() => null}</Stack.Screen>
      <Stack.Screen name="Root">{() => null}</Stack.Screen>
    </Stack.Navigator>
  );
}

/**
 * The names run from the bottom of the stack to the top.
 */
const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

function startOffline() {
  // Set before the render, so that the hook finds the phone offline in its first effect.
  phone.set({ isOffline: true });
  render(
    <NavigationContainer ref={navigationRef}>
      <Host />
    </NavigationContainer>,
  );
}
// The phone's state lives in a module and would outlast the test.
afterEach(() => act(phone.reset));

test('each loss of the connection opens the no-internet screen, which stays until the customer closes it', () => {
  startOffline();
  for (let loss = 0; loss < 2; loss += 1) {
    expect(routes()).toEqual(['Bills', 'NoInternetConnectionScreen']);
    act(() => phone.set({ isOffline: false }));
    expect(routes()).toHaveLength(2);
    fireEvent.click(screen.getByText('OK'));
    expect(routes()).toEqual(['Bills']);
    // The next pass checks the screen that this loss opens.
    act(() => phone.set({ isOffline: true }));
  }
});

test('a double press on OK closes the no-internet screen and nothing else', () => {
  startOffline();
  const ok = screen.getByText('OK');
  // Both clicks share one act, so the button is still there for the second. By then the screen has
  // lost the focus, and handleGoBack stops before it would open Home.
  act(() => {
    ok.click();
    ok.click();
  });
  expect(routes()).toEqual(['Bills']);
});

test('a page that opens in front of the no-internet screen survives the next loss', () => {
  startOffline();
  act(() => phone.set({ isOffline: false }));
  act(() => navigationRef.navigate('Payment'));
  act(() => phone.set({ isOffline: true }));
  // The covered no-internet screen has an OK button too. The last one belongs to the screen on
  // top, and closing that must leave Payment in place.
  fireEvent.click(screen.getAllByText('OK').at(-1)!);
  expect(routes()).toEqual(['Bills', 'NoInternetConnectionScreen', 'Payment']);
});
