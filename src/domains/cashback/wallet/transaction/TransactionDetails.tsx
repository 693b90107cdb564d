/*
 * Lays out a transaction: the header, an alert if it was declined, a panel of rows, and an alert
 * for a win. It also accepts a transaction that is only partly known, as
 * `TransactionDetailsScreen` passes the wallet's list entry while the full one loads. A missing
 * date is the sign of that state, and rows without a value then show a shimmer. Amounts, labels
 * and reasons are worked out by `transactionRecord`, and the win text is made once here for both
 * places that show it.
 */
import { type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { CbcCashbackType, CbcTransactionStatus } from '@/core/graphql/schema.generated';
import { useNavigation } from '@/core/navigation';
import { buildSettings } from '@/core/buildSettings';
import { formatPenceToPounds, formatUkDate } from '@/components/formatters';
import { Shimmer } from '@/components/loading';
import { column } from '@/design-system/column';
import { DynamicValue, makeDynamicStyles, surfaces, Typography } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';
import { RewardsRoutes } from '../../rewards/routeNames';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import { useTrackCashbackTransactionDetailsYouWonMagicButtonClicked } from '../analytics';
import type { KnownTransaction } from '../types';
import { TransactionAlert } from './TransactionAlert';
import { DetailsHeader } from './DetailsHeader';
import {
  calculateCashbackPercentage,
  getCashbackLabel,
  getDeclinedDetails,
  getMethod,
  shouldShowCashback,
} from './transactionRecord';

export const TransactionDetailsTest = {
  SCREEN: 'transaction-detail-screen',
  SCROLLABLE: 'transaction-detail-scrollable',
  DECLINED: 'transaction-detail-declined',
  CASHBACK_TYPE: 'transaction-detail-cashback-type',
  CASHBACK_AMOUNT: 'transaction-detail-cashback-amount',
  CARDHOLDER_NAME: 'transaction-detail-cardholder-name',
  MAGIC_ALERT: 'transaction-detail-magic-alert',
};

type Props = { transaction: KnownTransaction; walletId: string };

export function TransactionDetails({ transaction, walletId }: Props) {
  const styles = useStyles();
  const { status, cardHolderName, cashbackEarnedInPence, cashbackType, location, transactionDate } =
    transaction;
  // Once the date is there, an absent cardholder or method counts as not existing, and its row is
  // left out instead of shimmering for good.
  const isLoading = !transactionDate;
  // Worked out for any transaction, but shown only for a declined one that has loaded. A partly
  // known payment thus does not show a reason before its details arrive.
  const declined = getDeclinedDetails(transaction.declineReason);
  const percentage = calculateCashbackPercentage(transaction);
  // Needs both the type `Magic` and a percentage above zero. With 5 the text is 'You won 5%
  // cashback!'. In other cases it is undefined, which hides both the hint in the cashback row and
  // the alert below the panel.
  const win =
    cashbackType === CbcCashbackType.Magic && percentage > 0 ? `You won ${percentage}% cashback!` : undefined;
  const method = getMethod(transaction);
  const openMagic = useOpenMagic(walletId);

  // The cashback row is left out at zero. A negative amount, such as -120, is shown as '- '
  // followed by the formatted 120, so the sign is written here and not by the formatter. The Date
  // row needs no condition, because a missing date means loading and gives the shimmer.
  return (
    <View testID={TransactionDetailsTest.SCREEN} style={styles.screen}>
      <ScrollView testID={TransactionDetailsTest.SCROLLABLE}>
        <DetailsHeader {...transaction} walletId={walletId} />
        <View style={styles.page}>
          {status === CbcTransactionStatus.Declined && !isLoading && (
            <TransactionAlert
              testID={TransactionDetailsTest.DECLINED}
              title={declined.title}
              subtext={declined.description}
            />
          )}
          <View style={styles.panel}>
            {shouldShowCashback(transaction) && cashbackEarnedInPence !== 0 && (
              <Row
                label={getCashbackLabel(transaction)}
                labelTestID={TransactionDetailsTest.CASHBACK_TYPE}
                hint={win}
              >
                <Typography
                  variant="h4"
                  testID={TransactionDetailsTest.CASHBACK_AMOUNT}
                  style={styles.cashback}
                >
                  {cashbackEarnedInPence < 0 ? '- ' : '+ '}
                  {formatPenceToPounds(Math.abs(cashbackEarnedInPence))}
                </Typography>
              </Row>
            )}
            <Row label="Date">
              {transactionDate && formatUkDate(transactionDate, 'ddd, D MMMM YYYY HH:mma')}
            </Row>
            {(cardHolderName || isLoading) && (
              <Row label="Cardholder" testID={TransactionDetailsTest.CARDHOLDER_NAME}>
                {cardHolderName}
              </Row>
            )}
            {(method || isLoading) && <Row label="Method">{method}</Row>}
          </View>
          {win && (
            <TransactionAlert
              testID={TransactionDetailsTest.MAGIC_ALERT}
              title={win}
              subtext={`This transaction earned ${percentage}% cashback with ${buildSettings.prizeDrawName}!`}
              displayChevron
              onPress={openMagic}
            />
          )}
          <Typography textAlign="center" style={styles.muted}>
            {location?.name}
          </Typography>
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * Hooks must run during the render, so they are called here, and the returned function does the
 * work on a press. It records the click first and then opens the `Magic` page for the same wallet.
 */
function useOpenMagic(walletId: string) {
  const { navigate } = useNavigation();
  const track = useTrackCashbackTransactionDetailsYouWonMagicButtonClicked();
  return () => {
    track({}, { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] });
    navigate(RewardsRoutes.Magic, { walletId });
  };
}

type RowProps = {
  label: string;
  labelTestID?: string;
  /** Below the label. */
  hint?: string;
  /**
   * Goes on the value, not on the row, so a test cannot find it while the shimmer is shown.
   */
  testID?: string;
  /** Missing while the value is loading. */
  children: ReactNode;
};

/**
 * Any falsy child, an empty string included, counts as still loading and gives the shimmer. A
 * caller must therefore leave the row out when a value is known to be absent. `accessible` joins
 * label and value into one element for screen readers.
 */
function Row({ label, labelTestID, hint, testID, children }: RowProps) {
  const styles = useStyles();
  return (
    <View accessible style={styles.row}>
      <View>
        <Typography testID={labelTestID}>{label}</Typography>
        {hint && <Typography variant="small">{hint}</Typography>}
      </View>
      {children ? (
        <Typography variant="bodyHighlight" textAlign="right" testID={testID} style={styles.value}>
          {children}
        </Typography>
      ) : (
        <View style={styles.awaited}>
          <Shimmer>
            <View style={styles.placeholder} />
          </Shimmer>
        </View>
      )}
    </View>
  );
}

/**
 * Each row has a line on top and moves up by 1. That puts the first row's line just outside the
 * panel, where `overflow` cuts it off. Rows can thus be left out freely, as none needs to know
 * whether it is the first. `value` grows to fill the line, so its right-aligned text ends at the
 * edge even after wrapping, and the automatic margin of `awaited` puts the shimmer on the same
 * side.
 */
const useStyles = makeDynamicStyles((theme) => ({
  screen: { flex: 1, backgroundColor: surfaces.page },
  page: {
    gap: theme.spacing(2),
    ...column,
    padding: theme.spacing(2),
  },
  // Clips the line above the first row.
  panel: { overflow: 'hidden', borderRadius: 16, backgroundColor: surfaces.card },
  // A long value moves to the next line.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: theme.spacing(2),
    marginTop: -1,
    marginHorizontal: theme.spacing(2),
    paddingVertical: theme.spacing(2),
    borderTopWidth: 1,
    borderTopColor: DynamicValue(colors.grey100, colorsDark.grey300),
  },
  value: { flexGrow: 1 },
  awaited: { marginLeft: 'auto' },
  placeholder: { width: 120, height: 12, borderRadius: 6, backgroundColor: surfaces.card },
  cashback: { color: DynamicValue(colors.green600, colorsDark.green600) },
  muted: { color: DynamicValue(colors.grey700, colorsDark.grey600) },
}));
