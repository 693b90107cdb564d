/*
 * Mounts its children as the upper route of a two-screen stack, inside a bordered box of a set
 * height. The independent tree cuts this navigation off from any around it, so several phones can
 * stand on one page and each keeps its own state.
 */
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColorModeValue } from '@/design-system/mode/colorMode';
import { colors, colorsDark } from '@/design-system/tokens';

const Stack = createNativeStackNavigator();
/**
 * Index 1 makes `Screen` the current route from the first render, with `Beneath` as its history.
 * Both names must match the `Stack.Screen` elements below.
 */
const twoScreens = { index: 1, routes: [{ name: 'Beneath' }, { name: 'Screen' }] };

/** A small phone. Its screen lies on top of another one, so that it has a way back. */
export function SampleScreen({ children, height = 480 }: { children: ReactNode; height?: number }) {
  const { grey200 } = useColorModeValue() === 'dark' ? colorsDark : colors;
  return (
    <View style={[styles.phone, { height, borderColor: grey200 }]}>
      <NavigationIndependentTree>
        <NavigationContainer initialState={twoScreens}>
          <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
            <Stack.Screen name="Beneath">{() => null}</Stack.Screen>
            <Stack.Screen name="Screen">{() => children}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </NavigationIndependentTree>
    </View>
  );
}

/**
 * Clips the square corners of the screen to the rounded border.
 */
const styles = StyleSheet.create({ phone: { borderWidth: 1, borderRadius: 16, overflow: 'hidden' } });
