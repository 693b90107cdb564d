/*
 * Shows a payment's amount and merchant in a warning alert that can be pressed as a whole. It
 * keeps no state and leaves it to the parent to decide what a press does.
 */
import { Alert, makeStyles, Typography } from '@/design-system/first';
import { ChevronRightSmallIcon } from '@/design-system/icons';
import type { WalletTransactionChallengeType } from '../types';
import { View } from 'react-native';

type Props = {
  /**
   * `amount` is shown exactly as it comes, so any currency sign must already be in it.
   */
  challenge: Pick<WalletTransactionChallengeType, 'amount' | 'merchantName'>;
  onPress: () => void;
  testID?: string;
};

/** A banner for an online payment that needs the customer's approval. */
export function ApprovalBanner({ challenge, onPress, testID }: Props) {
  const styles = useStyles();
  return (
    <Alert variant="warning" testID={testID} onPress={onPress}>
      <View style={styles.line}>
        <View style={styles.text}>
          <Typography variant="bodyHighlight">Approve or decline this payment</Typography>
          <Typography>
            {challenge.amount} at {challenge.merchantName}
          </Typography>
        </View>
        <ChevronRightSmallIcon color={styles.chevron.color} />
      </View>
    </Alert>
  );
}

/**
 * `chevron` is never applied as a style; it only carries the theme's colour to the icon's `color`
 * prop.
 */
const useStyles = makeStyles((theme) => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: theme.spacing(1) },
  text: { flex: 1 },
  chevron: { color: theme.alert.warning.icon },
}));
