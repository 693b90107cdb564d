/*
 * Renders a screen's body either as a scroll view or as a plain view of fixed height.
 * `NavigationContainer` uses it below the header and learns from its scroll events when to draw
 * the header's shadow.
 */
import type { ReactNode, Ref } from 'react';
import {
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { makeStyles } from '@/design-system/first';
import { RefreshControl } from './RefreshControl';
import { ScrollView } from './ScrollView';

export const TEST = { SCROLLABLE: 'app-navigation-scrollable' };

export type ContentProps = {
  children?: ReactNode;
  scrollable?: boolean;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  /** Lets the customer pull the body down to see it afresh. */
  onRefresh?: () => void;
  refreshing?: boolean;
  /**
   * Goes to the content container when the body scrolls, otherwise to the view itself.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Stays unset when `scrollable` is false.
   */
  ref?: Ref<ScrollViewInstance>;
};

/** The body of a screen. */
export function Content({
  children,
  scrollable = true,
  onScroll,
  onRefresh,
  refreshing = false,
  style,
  ref,
}: ContentProps) {
  const styles = useStyles();
  // Scroll events, refreshing and the ref have no effect in this case.
  if (!scrollable) return <View style={[styles.fixed, style]}>{children}</View>;
  return (
    <ScrollView
      ref={ref}
      testID={TEST.SCROLLABLE}
      onScroll={onScroll}
      scrollEventThrottle={16}
      refreshControl={onRefresh && <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
      contentContainerStyle={[styles.fill, style]}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
    >
      {children}
    </ScrollView>
  );
}

/**
 * `flexGrow` lets short content fill the height and long content exceed it.
 */
const useStyles = makeStyles(() => ({
  fill: { flexGrow: 1 },
  // No longer than the screen, or a list inside wouldn't scroll.
  fixed: { flex: 1 },
}));
