/*
 * Fills a long list with made-up payments under a sticky heading for each day. The data is built
 * once, when the module loads, so rendering again for a refresh passes the same arrays to the
 * list.
 */
import { useState } from 'react';
import { formatPenceToPounds } from '@/components/formatters';
import { LongList } from '@/components/long-list';
import { NavigateRow } from '@/components/rows';
import { MoneyInIcon } from '@/design-system/icons';
import { Box, Text } from '@/design-system/second';

type Item = { id: string; day?: string; pence?: number };

/**
 * Counts down, from `Day 200` to `Day 1`.
 */
const days = Array.from({ length: 200 }, (_, day) => `Day ${200 - day}`);
/**
 * A heading and nine payments for each day. The amount is the payment's running number times 137:
 * the third one of the second day is number 9 + 2 = 11, so 1507 pence.
 */
const items = days.flatMap((day, place): Item[] => [
  { id: day, day },
  ...Array.from({ length: 9 }, (_, n) => ({ id: `${day}, ${n}`, pence: (place * 9 + n) * 137 })),
]);
/**
 * The places of the headings in `items`: 0, 10, 20 and so on up to 1990. Payments have no `day`
 * and add nothing.
 */
const titles = items.flatMap(({ day }, place) => (day ? [place] : []));

/** 2,000 rows. `tests/bench/longList.ts` scrolls through them. */
export function ComponentsLongList() {
  const [refreshing, setRefreshing] = useState(false);
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => setRefreshing(false), 1000);
  };
  // The fixed height bounds the list, so that it scrolls within the box instead of growing with
  // its rows.
  return (
    <Box h={780}>
      <LongList
        testID="long-list"
        data={items}
        keyExtractor={({ id }) => id}
        stickyHeaderIndices={titles}
        onRefresh={refresh}
        refreshing={refreshing}
        renderItem={({ item }) => <Row {...item} />}
      />
    </Box>
  );
}

function Row({ day, pence = 0 }: Item) {
  // A missing `day` is what marks a payment.
  if (!day) {
    return (
      <NavigateRow icon={MoneyInIcon} title="Cashback" right={<Text>{formatPenceToPounds(pence)}</Text>} />
    );
  }
  return (
    <Box p="$4" bg="$white" _dark={{ bg: '$darkGrey75' }}>
      <Text highlight>{day}</Text>
    </Box>
  );
}
