import { LegendList, type LegendListProps, type LegendListRef } from '@legendapp/list/react-native';
import type { ReactNode, Ref } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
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

/** A list for thousands of rows, which renders only those near the screen. It fills its parent and scrolls. */
export function LongList<Item>({
  onRefresh,
  refreshing = false,
  scrollEnabled = true,
  style,
  testID,
  ...others
}: Props<Item>) {
  const refresh = onRefresh && { refreshing, onRefresh };
  // On phones the refresh control is a prop of the scroll view, in browsers it wraps the list.
  const isInBrowser = Platform.OS === 'web';
  const list = (
    <LegendList
      estimatedItemSize={72}
      {...others}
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
    <View testID={testID} style={[styles.fill, style]}>
      {refresh && isInBrowser ? <RefreshControl {...refresh}>{list}</RefreshControl> : list}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, still: { overflow: 'hidden' } });
