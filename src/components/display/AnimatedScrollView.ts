import { Animated } from 'react-native';

/** A scroll view whose properties and position can be bound to animated values. */
export const AnimatedScrollView = Animated.ScrollView;
