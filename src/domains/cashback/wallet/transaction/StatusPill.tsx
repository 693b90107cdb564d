/*
 * Shows a transaction's status as a coloured pill, with a second pill before it for a refund.
 * Label and colours come from `transactionRecord`, and the colours also depend on dark mode.
 */
import { View } from 'react-native';
import { CbcTransactionStatus } from '@/core/graphql/schema.generated';
import { makeStyles, Typography, useDarkMode } from '@/design-system/first';
import {
  getStatusPillBackgroundColor,
  getStatusPillLabelColor,
  TransactionStatusLabel,
} from './transactionRecord';

export const StatusPillTest = {
  STATUS: 'transaction-detail-status',
  STATUS_REFUND: 'transaction-detail-status-refund',
};

type Props = { transactionStatus?: CbcTransactionStatus | null; refund?: boolean };

/** The status of a transaction. */
export function StatusPill({ transactionStatus, refund = false }: Props) {
  const styles = useStyles();
  // A missing status is looked up as an empty key, and a key without a label gives 'Unknown'. The
  // label also ends the test ID, here 'transaction-detail-status-unknown', so changing a label's
  // text changes its ID.
  const label = TransactionStatusLabel[transactionStatus ?? ''] ?? 'Unknown';
  return (
    <View testID={StatusPillTest.STATUS} style={styles.row}>
      {refund && (
        // Has the red of declined payments.
        <Pill label="Refund" status={CbcTransactionStatus.Declined} testID={StatusPillTest.STATUS_REFUND} />
      )}
      <Pill
        label={label}
        status={transactionStatus}
        testID={`${StatusPillTest.STATUS}-${label.toLowerCase()}`}
      />
    </View>
  );
}

type PillProps = { label: string; status: Props['transactionStatus']; testID: string };

/**
 * The colours follow `status` and not `label`, which lets the refund pill borrow those of another
 * status.
 */
function Pill({ label, status, testID }: PillProps) {
  const styles = useStyles();
  const isDark = useDarkMode();
  return (
    <View style={[styles.pill, { backgroundColor: getStatusPillBackgroundColor(status, isDark) }]}>
      <Typography variant="small" testID={testID} style={{ color: getStatusPillLabelColor(status, isDark) }}>
        {label}
      </Typography>
    </View>
  );
}

/**
 * `minHeight` instead of a fixed height lets a pill grow with larger text.
 */
const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', justifyContent: 'flex-end', gap: theme.spacing(1) },
  pill: { justifyContent: 'center', minHeight: 24, paddingHorizontal: theme.spacing(1.5), borderRadius: 12 },
}));
