import { useMemo, useRef, type ComponentRef } from 'react';
import { View, type LayoutChangeEvent } from 'react-native';
import { usePromiseState } from '@/components/hooks';
import { LongList } from '@/components/long-list';
import { DynamicValue, Loader, makeDynamicStyles, palette, Typography } from '@/design-system/first';
import type { GetCbcWalletQuery } from '../../account.generated';
import { Challenges } from './Challenges';
import { DailyTitle } from './DailyTitle';
import { ExpanderPanel } from './ExpanderPanel';
import { TRANSACTIONS_TEST } from './testIds';
import { Transaction } from './Transaction';
import { prepareTransactionList, type ListItem, type TransactionDay } from './transactionRules';
import type { ExpanderProps } from './useExpander';

/** Every row and title is this high, as long as the phone's type isn't larger. */
const ROW_HEIGHT = 60;

type Props = Pick<ExpanderProps, 'startPosition' | 'endPosition'> & {
  transactions: readonly TransactionDay[];
  /** The earliest day is complete, so that its totals are. */
  hasAllTransactions: boolean;
  wallet: NonNullable<GetCbcWalletQuery['wallet']>;
  onHeaderLayout: (event: LayoutChangeEvent) => void;
  /** The list's end comes near. */
  onPaginate: () => Promise<void>;
  onRefetch: () => Promise<unknown>;
  /** More are on their way. */
  paginating: boolean;
};

/** What has gone in and out of the wallet, in a panel that comes up over it. */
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
  const list = useRef<ComponentRef<typeof LongList<ListItem>>>(null);
  const [refresh, isRefreshing] = usePromiseState(onRefetch);
  const { items, titleIndicies } = useMemo(
    () => prepareTransactionList(transactions, hasAllTransactions),
    [transactions, hasAllTransactions],
  );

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
          {transactions.length === 0 && (
            <Typography textAlign="center" style={styles.empty}>
              There are no transactions to display.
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
                <Transaction transaction={item.transaction} walletId={wallet.id} />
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
