/*
 * Draws one wallet as a row that can be pressed, with its owner's name and balance, and passes the
 * wallet's id to the caller on a press.
 */
import { View } from 'react-native';
import { formatPenceToPounds } from '@/components/formatters';
import { NavigateRow } from '@/components/rows';
import { makeStyles, Typography, useTheme } from '@/design-system/first';
import { WalletIcon } from '@/design-system/icons';
import { getWalletOwnersName } from './walletRules';

/**
 * A prefix: the row adds the wallet's id, so w-1005 is found as 'wallet-w-1005'.
 */
export const WalletTest = { wallet: 'wallet' };

/**
 * Built from the parameter of getWalletOwnersName, so a wallet that lacks a field the name needs
 * is a type error at the caller.
 */
export type WalletSummary = Parameters<typeof getWalletOwnersName>[0] & {
  id: string;
  /**
   * In pence: 18450 is shown as £184.50.
   */
  balance: { available: number };
};

type Props = { wallet: WalletSummary; onPress: (walletId: string) => void };

export function Wallet({ wallet, onPress }: Props) {
  const styles = useStyles();
  const { typography } = useTheme();
  return (
    <NavigateRow testID={`${WalletTest.wallet}-${wallet.id}`} onPress={() => onPress(wallet.id)}>
      <View style={styles.title}>
        <WalletIcon color={typography.heading} />
        <Typography variant="bodyHighlight" style={{ color: typography.heading }}>
          {getWalletOwnersName(wallet)}
        </Typography>
      </View>
      <Typography gutterBottom>
        Balance{'\u00A0\u00A0'}
        <Typography variant="bodyHighlight">{formatPenceToPounds(wallet.balance.available)}</Typography>
      </Typography>
      <Typography>Tap here to access your existing cashback details.</Typography>
    </NavigateRow>
  );
}

const useStyles = makeStyles((theme) => ({
  title: { flexDirection: 'row', gap: theme.spacing(1), marginBottom: theme.spacing(1) },
}));
