/*
 * Filters the wallet's payment challenges down to those that haven't expired and draws a banner
 * for each. A press opens the approval page with the challenge's token and the wallet's id.
 */
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { now } from '@/core/platform/clock';
import { makeStyles } from '@/design-system/first';
import { CardsRoutes } from '../../cards/routeNames';
import type { CashbackWalletType } from '../types';
import { ApprovalBanner } from './ApprovalBanner';
import { TRANSACTIONS_TEST } from './testIds';

/**
 * A challenge is closed from the very moment of its expiry. A date that can't be parsed gives NaN,
 * which fails the comparison, so that challenge isn't shown either.
 */
const isOpen = ({ expiresAt }: { expiresAt: string }) => now() < Date.parse(expiresAt);

/** Banners for the online payments that can still be approved. */
export function Challenges({ wallet }: { wallet: CashbackWalletType }) {
  const styles = useStyles();
  const { navigate } = useNavigation();
  const challenges = wallet.transactionChallenges?.filter(isOpen);
  // Covers both a missing list and one with nothing left open, so no empty padded view is drawn.
  if (!challenges?.length) return null;
  return (
    <View style={styles.banners}>
      {challenges.map((challenge) => (
        <ApprovalBanner
          key={challenge.token}
          challenge={challenge}
          testID={`${TRANSACTIONS_TEST.CHALLENGE}_${challenge.token}`}
          onPress={() =>
            navigate(CardsRoutes.AuthorisePayment, {
              challengeToken: challenge.token,
              walletId: wallet.id,
            })
          }
        />
      ))}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  banners: { gap: theme.spacing(1), paddingHorizontal: theme.spacing(2) },
}));
