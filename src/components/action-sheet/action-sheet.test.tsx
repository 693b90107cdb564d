/*
 * Checks when the sheet is on the screen and what asks for its closing. The caller owns the
 * visibility, so the first test changes it by rendering again, with onDismiss as a mere recorder.
 * The second leaves visible on all the time and puts another screen in front with a real
 * navigator.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { navigationRef, RootNavigation } from '@/core/navigation';
import { Typography } from '@/design-system/first';
import { ACTION_SHEET_BACKGROUND_ID, ActionSheet } from '.';

test('the background and the Escape key ask the caller to close the sheet, its card does not', () => {
  const onDismiss = jest.fn();
  const sheet = (visible: boolean) => (
    <SafeAreaProvider>
      <ActionSheet label="Test" visible={visible} onDismiss={onDismiss}>
        <Typography>Add a card</Typography>
      </ActionSheet>
    </SafeAreaProvider>
  );
  const { rerender } = render(sheet(false));
  expect(screen.queryByText('Add a card')).toBeNull();

  rerender(sheet(true));
  screen.getByRole('dialog', { name: 'Test' });
  fireEvent.click(screen.getByText('Add a card'));
  expect(onDismiss).not.toHaveBeenCalled();
  fireEvent.click(screen.getByTestId(ACTION_SHEET_BACKGROUND_ID));
  // The sheet is still open after the click, because onDismiss changes nothing here; so Escape
  // makes the second call.
  fireEvent.keyUp(document, { key: 'Escape' });
  expect(onDismiss).toHaveBeenCalledTimes(2);

  rerender(sheet(false));
  expect(screen.queryByText('Add a card')).toBeNull();
});

test('a sheet is hidden while another screen is in front', () => {
  const Stack = createNativeStackNavigator();
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Cards">
          {() => (
            <ActionSheet label="Test" visible onDismiss={() => {}}>
              <Typography>Add a card</Typography>
            </ActionSheet>
          )}
        </Stack.Screen>
        <Stack.Screen name="Bill">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  screen.getByText('Add a card');
  // Nobody touches visible: the sheet goes because its screen is no longer in front.
  act(() => RootNavigation.open('Bill'));
  expect(screen.queryByText('Add a card')).toBeNull();
  act(() => RootNavigation.goBack());
  // It comes back without the caller's doing.
  screen.getByText('Add a card');
});
