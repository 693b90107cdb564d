/*
 * Runs the container inside a real native stack, so that going back and following links change
 * actual routes. `open` renders a screen in that stack, and `framed` makes such a screen from the
 * container's options. Since the stack is given `navigationRef`, `current` can tell afterwards
 * whether the screen was left.
 */
import { NavigationContainer as Navigation, usePreventRemove } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps, ComponentType } from 'react';
import { Button, Text, TextInput } from 'react-native';
import { navigationRef, route } from '@/core/navigation';
import { phone } from '@/core/platform/phone-panel/phone';
import { useAndroidBackButton, useNavigateOnPress } from '../hooks';
import { NavigationContainer, withNavigationContainer } from '.';

const Stack = createNativeStackNavigator();

/** Opens a screen on top of another one, or alone. */
function open(Screen: ComponentType<never>, { alone = false } = {}) {
  // The last route is the one in front. Alone, it has nothing to go back to.
  const routes = alone ? [{ name: 'Screen' }] : [{ name: 'Beneath' }, { name: 'Screen' }];
  render(
    <Navigation ref={navigationRef} initialState={{ routes }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Beneath">{() => null}</Stack.Screen>
        <Stack.Screen name="Screen" component={Screen as ComponentType} />
        <Stack.Screen name="Next">{({ route }) => <Text>{JSON.stringify(route.params)}</Text>}</Stack.Screen>
      </Stack.Navigator>
    </Navigation>,
  );
}

const back = () => screen.queryByRole('button', { name: 'Go back' });
const current = () => navigationRef.getCurrentRoute()?.name;

type Options = ComponentProps<typeof NavigationContainer>;
/**
 * Returns a component, not an element, since `open` registers it with the stack. The options come
 * last and can replace the title.
 */
const framed = (options: Options) => () => <NavigationContainer title="Bills" {...options} />;

// Leaving `onGoBack` out differs from passing null: the first row gets a control, the fourth
// doesn't. The last row passes a handler too, to show that `headerLeft` wins over it.
test.each<[string, Options, { alone?: boolean }, boolean]>([
  ['on top of another screen', {}, {}, true],
  ['on a first screen', {}, { alone: true }, false],
  ['on a first screen with a way of its own', { onGoBack: () => {} }, { alone: true }, true],
  ['where the screen takes it away', { onGoBack: null }, {}, false],
  ['where something else takes its place', { headerLeft: <Text>Save</Text>, onGoBack: () => {} }, {}, false],
])('the back control %s', (_, options, place, isShown) => {
  open(framed(options), place);
  expect(back() !== null).toBe(isShown);
});

// `Title` takes the focus only if nothing visible has it, so a field with `autoFocus` keeps it.
test.each([
  ['its title', 'heading', null],
  ['the field that takes it', 'textbox', <TextInput key="field" autoFocus />],
])('in a new screen the focus is on %s', (_, role, children) => {
  open(framed({ children }));
  expect(document.activeElement).toBe(screen.getByRole(role));
});

test("the phone's key goes back as the header does", () => {
  const goBack = jest.fn();
  open(framed({ onGoBack: goBack }));
  fireEvent.click(back()!);
  act(() => phone.pressBack());
  // One call comes from the header and one from the key. The route stays the same because the
  // handler replaces the navigation.
  expect(goBack).toHaveBeenCalledTimes(2);
  expect(current()).toBe('Screen');
});

test('a screen that listens to the key itself comes first', () => {
  const goBack = jest.fn();
  const ownWay = jest.fn(() => true);
  open(function Screen() {
    useAndroidBackButton(ownWay);
    return <NavigationContainer title="Bills" onGoBack={goBack} />;
  });
  act(() => phone.pressBack());
  expect(ownWay).toHaveBeenCalledTimes(1);
  expect(goBack).not.toHaveBeenCalled();
});

test('a screen can hold the way back while something runs in it', () => {
  const hold = jest.fn();
  open(function Screen() {
    // No `onGoBack` is given here, so this covers the container's default way back. The stack
    // calls `hold` instead of removing the screen.
    usePreventRemove(true, hold);
    return <NavigationContainer title="Paying" />;
  });
  fireEvent.click(back()!);
  expect(hold).toHaveBeenCalledTimes(1);
  expect(current()).toBe('Screen');
});

test('a wrapped screen gives its frame options from its own properties', () => {
  type Props = { route: { name: string } };
  // The options come first and the screen second, so one frame could wrap several screens. Both
  // functions read the same `route` prop.
  const inFrame = withNavigationContainer(({ route }: Props) => ({ title: `On ${route.name}` }));
  const Screen = inFrame(({ route }: Props) => <Text>{`Inside ${route.name}`}</Text>);
  open(Screen);
  expect(screen.getByRole('heading', { name: 'On Screen' })).toBeTruthy();
  expect(screen.getByText('Inside Screen')).toBeTruthy();
});

// A press event, undefined and false all leave the preset parameters in place, while an object
// with parameters replaces them.
test.each([
  ['a press', { nativeEvent: {} }, { id: 1 }],
  ['nothing', undefined, { id: 1 }],
  ['false', false, { id: 1 }],
  ['other parameters', { id: 2 }, { id: 2 }],
])('called with %s, a link to a screen sends the right parameters', (_, argument, params) => {
  open(function Screen() {
    const navigate = useNavigateOnPress(route<{ id: number }>('Next'), { id: 1 });
    return <Button title="Go" onPress={() => navigate(argument)} />;
  });
  fireEvent.click(screen.getByText('Go'));
  // The screen `Next` prints its parameters as JSON, so the text shows what arrived.
  expect(screen.getByText(JSON.stringify(params))).toBeTruthy();
});
