/*
 * Draws one transaction as a pressable row with its icon, description and amount, and below them
 * its cashback or the reason it was declined. The rules in `transactionRules` decide the texts,
 * the icon and whether cashback is shown, while `useAmountRow` supplies the layout shared by the
 * lines. A press opens the transaction's page, unless the row is disabled because the transaction
 * has no page to show.
 */
import { createElement, memo } from 'react';
import { View } from 'react-native';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { CbcCashbackType, CbcTransactionStatus, CbcTransactionType } from '@/core/graphql/schema.generated';
import { formatPenceToPounds } from '@/components/formatters';
import { useNavigateOnPress } from '@/components/hooks';
import { DynamicValue, makeDynamicStyles, palette, Pressable, Typography } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';
import { useAmountRow } from '../../shared/components/useAmountRow';
import { WalletRoutes } from '../routeNames';
import { TRANSACTIONS_TEST } from './testIds';
import {
  formatTransactionAmount,
  getTransactionCashbackStatus,
  getTransactionIcon,
  isTransactionCashbackCalculated,
  isViewable,
  type ListedTransaction,
} from './transactionRules';

/**
 * `memo` compares these props shallowly, so a changed transaction must arrive as a new object for
 * its row to be drawn again.
 */
type Props = { transaction: ListedTransaction; walletId: string };

/** A row of the transactions list. */
export const TransactionRow = memo(function TransactionRow({ transaction, walletId }: Props) {
  const { id, type, status, amount, description, cashbackAmount, cashbackType } = transaction;
  const isDeclined = status === CbcTransactionStatus.Declined;
  const isWin = cashbackType === CbcCashbackType.Magic;
  // `lines` limits how many lines the texts may take; the rest are the styles of the row, its text
  // and its amount.
  const { lines, ...line } = useAmountRow();
  const styles = useStyles();

  const hasTopUpDetails = useBooleanFlagValue(FeatureId.CASHBACK_TOP_UP_TRANSACTION_DETAILS, false);
  // Made for every row, even one that can't be opened, since hooks can't be called conditionally.
  // `disabled` is what stops the press. A null type becomes undefined, which the route's parameter
  // accepts.
  const open = useNavigateOnPress(WalletRoutes.Transaction, {
    transactionId: id,
    type: type ?? undefined,
    walletId,
  });
  // Top-ups need the feature flag as well: a viewable LOAD stays closed while the flag is false,
  // whereas a viewable payment opens either way. A row that can't be opened shows its description
  // in full, as there is no page to read the rest on.
  const canOpen = isViewable(transaction) && (type !== CbcTransactionType.Load || hasTopUpDetails);
  const icon = getTransactionIcon(transaction);
  // Declined comes first, so a declined win has the icon colour of a declined payment, though its
  // row keeps the win's background.
  const iconColor = (isDeclined ? styles.declined : isWin ? styles.winIcon : styles.icon).color;
  // Shared by the cashback and the declined lines. Without an icon there is no indent, since the
  // description then starts at the row's edge.
  const below = [line.row, styles.line, icon && styles.indented];

  return (
    <Pressable
      testID={`${TRANSACTIONS_TEST.TRANSACTION}-${id}`}
      disabled={!canOpen}
      onPress={open}
      style={[styles.row, isWin && styles.winRow]}
    >
      <View style={[line.row, styles.line]}>
        {icon && createElement(icon, { color: iconColor })}
        <Typography numberOfLines={canOpen ? lines : undefined} style={line.text}>
          {description}
        </Typography>
        <Typography
          style={[line.amount, amount > 0 && styles.moneyIn, isDeclined && [styles.declined, styles.struck]]}
        >
          {formatTransactionAmount(amount)}
        </Typography>
      </View>
      {isTransactionCashbackCalculated(transaction) && (
        <View style={below}>
          <Typography
            variant="small"
            numberOfLines={lines}
            style={[line.text, styles.status, isWin && styles.purple]}
          >
            {getTransactionCashbackStatus(transaction)}
          </Typography>
          <Typography variant="small" style={[line.amount, styles.purple]}>
            {formatPenceToPounds(cashbackAmount ?? 0)}
          </Typography>
        </View>
      )}
      {isDeclined && (
        <View style={below}>
          <Typography variant="small" style={[line.text, styles.declined]}>
            Declined. {transaction.declineReasonDescription}
          </Typography>
        </View>
      )}
    </Pressable>
  );
});

/**
 * Colours that depend on the transaction are kept as separate entries, so the row can add them to
 * the base styles. Where styles are combined in an array the later one wins: a declined amount
 * above zero ends up red, not green.
 */
const useStyles = makeDynamicStyles((theme) => ({
  row: { justifyContent: 'center', minHeight: 60, paddingHorizontal: theme.spacing(2) },
  winRow: { backgroundColor: DynamicValue<string, string>(colors.purple50, 'transparent') },
  line: { columnGap: theme.spacing(1) },
  // Aligns the second line with the description, which stands beside the icon.
  indented: { marginLeft: 32 },
  icon: { color: DynamicValue(colors.grey700, colorsDark.grey700) },
  winIcon: { color: DynamicValue(colors.purple800, colorsDark.purple700) },
  status: { color: DynamicValue(colors.grey600, colorsDark.grey600) },
  purple: { color: DynamicValue<string, string>(palette.primaryPurple, '#c4a5db') },
  moneyIn: { color: DynamicValue(palette.jewel, palette.apple) },
  // The theme's own red is too dark for a dark card.
  declined: { color: DynamicValue(theme.colors.error, colorsDark.red600) },
  struck: { textDecorationLine: 'line-through' },
}));
