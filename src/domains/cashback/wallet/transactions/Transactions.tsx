/*
 * Shows a wallet's history as one long list inside a panel that slides over the wallet. The days
 * that come in are flattened by prepareTransactionList into titles and rows, and the indices it
 * returns make the titles sticky. The panel tells its content whether it is open, and the list
 * scrolls only while it is. Loading belongs to the parent: nearing the end calls onPaginate,
 * pulling down calls onRefetch, and new days come back through the props.
 */
import { useMemo, useRef, type ComponentRef } from 'react';
import { View, type LayoutChangeEvent } from 'react-native';
import { usePromiseState } from '@/components/hooks';
import { LongList } from '@/components/long-list';
import { DynamicValue, Loader, makeDynamicStyles, palette, Typography } from '@/design-system/first';
import type { CashbackWalletType } from '../types';
import { Challenges } from './Challenges';
import { DailyTitle } from './DailyTitle';
import { ExpanderPanel } from './ExpanderPanel';
import { TRANSACTIONS_TEST } from './testIds';
import { TransactionRow } from './TransactionRow';
import { prepareTransactionList, type ListItem, type TransactionDay } from './transactionRules';
import type { ExpanderProps } from './useExpander';

/** The height of rows and titles at the phone's normal font size. */
const ROW_HEIGHT = 60;

/**
 * Both positions and onHeaderLayout aren't read here but go on to the panel as the rest props. A
 * caller can't set snapAt or onMinimize, since this component needs its own values for them.
 */
type Props = Pick<ExpanderProps, 'startPosition' | 'endPosition'> & {
  /** Null if the API can't say which there are. */
  transactions: readonly TransactionDay[] | null | undefined;
  /** If false, the earliest day may be incomplete, so its totals aren't shown. */
  hasAllTransactions: boolean;
  wallet: CashbackWalletType;
  onHeaderLayout: (event: LayoutChangeEvent) => void;
  /** Called when the customer comes near the end of the list. */
  onPaginate: () => Promise<void>;
  onRefetch: () => Promise<unknown>;
  /** True while the next page is loading. */
  paginating: boolean;
};

/** The wallet's transactions, in a panel that can be dragged over the wallet. */
export function Transactions({
  transactions,
  hasAllTransactions,
  wallet,
  onPaginate,
  onRefetch,
  paginating,
  ...panel
}: Props) {
  const styles = useStyles();
  // Needed to bring the list back to its top when the panel closes. A closed panel doesn't scroll,
  // so a list left halfway would stay there until the panel is opened again.
  const list = useRef<ComponentRef<typeof LongList<ListItem>>>(null);
  const [refresh, isRefreshing] = usePromiseState(onRefetch);
  // Keeps the same arrays when only the refreshing or paginating state changes. Null, undefined
  // and an empty array all give an empty list here; the header tells them apart, with "no
  // transactions" for an empty array and "can’t show" for the other two.
  const { items, titleIndicies } = useMemo(
    () => prepareTransactionList(transactions ?? [], hasAllTransactions),
    [transactions, hasAllTransactions],
  );

  // With a snapAt of 0.25, useExpander lets a quarter of the way decide. For positions 400 and 0,
  // a closed panel opens when it is released above 300, and an open one closes when it is released
  // at 100 or lower down.
  return (
    <ExpanderPanel
      {...panel}
      snapAt={0.25}
      label="Transactions"
      onMinimize={() => void list.current?.scrollToOffset({ offset: 0, animated: false })}
      header={
        <View testID={TRANSACTIONS_TEST.HEADER} style={styles.header}>
          <Typography variant="h4" role="heading" textAlign="center">
            Transactions
          </Typography>
          <Challenges wallet={wallet} />
          {!transactions?.length && (
            <Typography textAlign="center" style={styles.empty}>
              {transactions
                ? 'There are no transactions to display.'
                : 'We can’t show your transactions right now.'}
            </Typography>
          )}
        </View>
      }
    >
      {(isOpen) => (
        <>
          <LongList
            ref={list}
            scrollEnabled={isOpen}
            testID={TRANSACTIONS_TEST.TRANSACTIONS}
            data={items}
            keyExtractor={({ id }) => id}
            stickyHeaderIndices={titleIndicies}
            estimatedItemSize={ROW_HEIGHT}
            onEndReached={onPaginate}
            onEndReachedThreshold={5}
            onRefresh={() => void refresh()}
            refreshing={isRefreshing}
            renderItem={({ item }) =>
              'title' in item ? (
                <DailyTitle {...item.title} />
              ) : (
                <TransactionRow transaction={item.transaction} walletId={wallet.id} />
              )
            }
          />
          {paginating && <Loader style={styles.loader} />}
        </>
      )}
    </ExpanderPanel>
  );
}

const useStyles = makeDynamicStyles((theme) => ({
  header: { gap: theme.spacing(2), paddingBottom: theme.spacing(2) },
  empty: {
    padding: theme.spacing(2),
    borderTopWidth: 1,
    borderTopColor: DynamicValue(palette.codGray10, palette.codGray80),
  },
  loader: { marginVertical: theme.spacing(1) },
}));
