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
  /** Places of rows that stay at the top until the next of them arrives. */
  stickyHeaderIndices?: number[];
  onRefresh?: () => void;
  refreshing?: boolean;
  /** Scrolls it. */
  ref?: Ref<LegendListRef>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Thousands of rows, of which only those near the screen exist. It fills its parent and scrolls by itself. */
export function LongList<Item>({
  onRefresh,
  refreshing = false,
  scrollEnabled = true,
  style,
  testID,
  ...others
}: Props<Item>) {
  const refresh = onRefresh && { refreshing, onRefresh };
  // A phone's scroll view takes the control in; in a browser the control stands around it.
  const isInBrowser = Platform.OS === 'web';
  const list = (
    <LegendList
      estimatedItemSize={72}
      {...others}
      // Rows may keep state of their own, which mustn't turn up in another row.
      recycleItems={false}
      // Without kinds, the elements of titles that have left are never used again.
      getItemType={(_, place) => (others.stickyHeaderIndices?.includes(place) ? 'title' : 'row')}
      // A button in a row is pressed at once, also while the keyboard is up. Otherwise that would hide the last rows.
      {...(!isInBrowser && { keyboardShouldPersistTaps: 'handled', keyboardDismissMode: 'on-drag' })}
      refreshControl={refresh && !isInBrowser ? <RefreshControl {...refresh} /> : undefined}
      // The browser's list is a plain element, which holds still by its style.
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
