import type { LegendListRef } from '@legendapp/list/react-native';
import { useEffect, useRef, type ReactElement, type ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { LongList } from '@/components/long-list';
import { makeStyles, Typography } from '@/design-system/first';
import type { Partner, Section } from './partners';
import { RetailerItem, SkeletonItem } from './RetailerItem';

type Props = {
  /** The selected category or the searched text. If it changes, the list scrolls to the top. */
  choice: string;
  sections: readonly Section[];
  /** The number of outlines to show in place of the partners, or false. */
  placeholders?: number | false;
  walletId: string;
  /** Scrolls with the list. */
  header?: ReactElement;
  /** Stays at the top while the list scrolls. */
  stickyHeader?: ReactNode;
  footer?: ReactElement;
  /** Shown if there are no partners. */
  empty?: ReactNode;
};

type Row = { key: string; content: ReactNode };

/** The width of the window from which the grid has three columns. */
const WIDE = 616;

const inRows = <Item,>(items: readonly Item[], columns: number) =>
  Array.from({ length: Math.ceil(items.length / columns) }, (_, row) =>
    items.slice(row * columns, (row + 1) * columns),
  );

/** A grid of partners. There can be hundreds, so only those near the visible part are rendered. */
export function PartnerGrid({
  choice,
  sections,
  placeholders = false,
  walletId,
  header,
  stickyHeader,
  footer,
  empty,
}: Props) {
  const styles = useStyles();
  const columns = useWindowDimensions().width >= WIDE ? 3 : 2;
  const list = useRef<LegendListRef>(null);
  const shown = useRef(choice);
  useEffect(() => {
    if (shown.current === choice) return;
    shown.current = choice;
    void list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [choice]);
  const isEmpty = placeholders === false && sections.length === 0;

  const fill = (tiles: ReactNode[]) => (
    <View style={styles.row}>
      {tiles}
      {Array.from({ length: columns - tiles.length }, (_, place) => (
        <View key={`free-${place}`} style={styles.free} />
      ))}
    </View>
  );
  const rowOf = (partners: readonly Partner[]): Row => ({
    key: partners.map(({ id }) => id).join(),
    content: fill(
      partners.map((partner) => <RetailerItem key={partner.id} partner={partner} walletId={walletId} />),
    ),
  });
  const rows: Row[] =
    placeholders === false
      ? sections.flatMap(({ title, partners }) => [
          ...(title ? [{ key: title, content: <Title>{title}</Title> }] : []),
          ...inRows(partners, columns).map(rowOf),
        ])
      : inRows(
          Array.from({ length: placeholders }, (_, place) => <SkeletonItem key={place} />),
          columns,
        ).map((tiles, place) => ({ key: `placeholders-${place}`, content: fill(tiles) }));

  return (
    <LongList
      ref={list}
      data={[
        ...(stickyHeader ? [{ key: 'sticky', content: stickyHeader }] : []),
        ...(isEmpty ? [{ key: 'empty', content: empty }] : rows),
      ]}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => item.content}
      stickyHeaderIndices={stickyHeader ? [0] : undefined}
      estimatedItemSize={200}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
    />
  );
}

function Title({ children }: { children: string }) {
  const styles = useStyles();
  return (
    <Typography variant="h5" role="heading" style={styles.title}>
      {children}
    </Typography>
  );
}

const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    gap: theme.spacing(2),
    paddingHorizontal: theme.spacing(2),
    paddingVertical: theme.spacing(1),
  },
  free: { flex: 1 },
  title: {
    paddingHorizontal: theme.spacing(2),
    paddingTop: theme.spacing(2),
    paddingBottom: theme.spacing(0.5),
  },
}));
