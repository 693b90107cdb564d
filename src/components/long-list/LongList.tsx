import { LegendList, type LegendListProps, type LegendListRef } from '@legendapp/list/react-native';
import { useImperativeHandle, useRef, type ReactNode, type Ref, type RefObject } from 'react';
import {
  Platform,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { ErrorBoundary } from '@/core/crash/ErrorBoundary';
import { RefreshControl } from '@/components/navigation-container/RefreshControl';

type Props<Item> = Pick<
  LegendListProps<Item>,
  | 'contentContainerStyle'
  | 'ListEmptyComponent'
  | 'ListFooterComponent'
  | 'ListHeaderComponent'
  | 'estimatedItemSize'
  | 'onEndReached'
  | 'onEndReachedThreshold'
  | 'onScroll'
  | 'scrollEnabled'
> & {
  data: readonly Item[];
  keyExtractor: (item: Item) => string;
  renderItem: (row: { item: Item; index: number }) => ReactNode;
  /** The indices of rows that stay at the top until the next of them arrives. */
  stickyHeaderIndices?: number[];
  onRefresh?: () => void;
  refreshing?: boolean;
  ref?: Ref<LegendListRef>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * In browsers a hidden screen has no height, and the list measures its rows as empty. Once the screen shows again, the
 * list has to measure them anew. Otherwise the last sticky row would lie over the first one.
 */
function useMeasureWhenShown(list: RefObject<LegendListRef | null>) {
  const wasHidden = useRef(false);
  return ({ nativeEvent }: LayoutChangeEvent) => {
    const isHidden = nativeEvent.layout.height === 0;
    // By the next frame, the list has placed its rows.
    if (wasHidden.current && !isHidden) requestAnimationFrame(() => list.current?.clearCaches());
    wasHidden.current = isHidden;
  };
}

/** Draws a row. One that can't be drawn is left out, and the others stay. */
const Row = <Item,>({ draw, ...row }: { draw: Props<Item>['renderItem']; item: Item; index: number }) =>
  draw(row);

/** A list for thousands of rows, which renders only those near the screen. It fills its parent and scrolls. */
export function LongList<Item>({
  onRefresh,
  refreshing = false,
  ref,
  renderItem,
  scrollEnabled = true,
  style,
  testID,
  ...others
}: Props<Item>) {
  const list = useRef<LegendListRef>(null);
  useImperativeHandle(ref, () => list.current!);
  const measureWhenShown = useMeasureWhenShown(list);
  const refresh = onRefresh && { refreshing, onRefresh };
  // On phones the refresh control is a prop of the scroll view, in browsers it wraps the list.
  const isInBrowser = Platform.OS === 'web';
  const content = (
    <LegendList
      ref={list}
      estimatedItemSize={72}
      {...others}
      renderItem={({ item, index }) => (
        <ErrorBoundary>
          <Row draw={renderItem} item={item} index={index} />
        </ErrorBoundary>
      )}
      // Rows may have state, which mustn't appear in another row.
      recycleItems={false}
      // Without types, the list never reuses the elements of titles that have scrolled away.
      getItemType={(_, place) => (others.stickyHeaderIndices?.includes(place) ? 'title' : 'row')}
      // A button in a row reacts to the first press while the keyboard is open. A scroll closes the keyboard, which
      // would hide the last rows.
      {...(!isInBrowser && { keyboardShouldPersistTaps: 'handled', keyboardDismissMode: 'on-drag' })}
      refreshControl={refresh && !isInBrowser ? <RefreshControl {...refresh} /> : undefined}
      // In browsers the list is a plain element, and its style stops the scrolling.
      {...(!isInBrowser && { scrollEnabled })}
      style={[styles.fill, isInBrowser && !scrollEnabled && styles.still]}
    />
  );
  return (
    <View testID={testID} style={[styles.fill, style]} onLayout={isInBrowser ? measureWhenShown : undefined}>
      {refresh && isInBrowser ? <RefreshControl {...refresh}>{content}</RefreshControl> : content}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // The list sets `overflowY` itself, which would win over `overflow`.
  still: { overflowY: 'hidden' } as ViewStyle,
});
