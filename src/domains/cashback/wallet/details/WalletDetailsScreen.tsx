/*
 * Shows the balance and the cashback earned, and below them the actions for the wallet. It asks
 * for no data itself: the parent passes in the wallet, and a press navigates with the wallet's id.
 * Two feature flags decide whether the insights button and the prize draw link are rendered.
 * Presses on these two are also tracked, while withdrawing and topping up only navigate.
 */
import { View } from 'react-native';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { useNavigation } from '@/core/navigation';
import { formatPenceToPounds } from '@/components/formatters';
import { makeStyles, Typography } from '@/design-system/first';
import { InsightsIcon, TopUpIcon, WithdrawIcon } from '@/design-system/icons';
import { MoneyRoutes } from '../../money/routeNames';
import { RewardsRoutes } from '../../rewards/routeNames';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import {
  useTrackCashbackInsightsButtonClicked,
  useTrackCashbackWalletIntroducingMagicButtonClicked,
} from '../analytics';
import { MagicLink } from './MagicLink';
import { WalletAction } from './WalletAction';

export const WALLLET_SCREEN_TEST = {
  BALANCE: 'WALLET_BALANCE',
  SCREEN: 'WALLET_DETAILS',
  TOPUP: 'WALLET_TOPUP',
  WITHDRAW: 'WALLET_WITHDRAW',
  INSIGHTS: 'WALLET_INSIGHTS',
};

/**
 * Both amounts go through the same formatter for pence, so they have to be passed in pence and not
 * in pounds. A balance of 1250 means 12 pounds 50.
 */
type Props = { wallet: { id: string; balance: { available: number }; monthlyCashback?: number | null } };

/** The wallet's balance, with buttons to withdraw money, top up and open the insights. */
export function WalletDetailsScreen({ wallet: { id: walletId, balance, monthlyCashback } }: Props) {
  const styles = useStyles();
  const { navigate } = useNavigation();
  const hasInsights = useBooleanFlagValue(FeatureId.CASHBACK_INSIGHTS, true);
  const hasMagic = useBooleanFlagValue(FeatureId.CASHBACK_MAGIC, true);
  const trackInsights = useTrackCashbackInsightsButtonClicked();
  const trackMagic = useTrackCashbackWalletIntroducingMagicButtonClicked();
  // Shared by both tracking calls, so that either event carries the id of the wallet it was sent
  // from.
  const about = { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] };

  // The empty object is the event's own properties, of which there are none; the wallet travels in
  // the contexts. The event is sent before the page changes.
  const openInsights = () => {
    trackInsights({}, about);
    navigate(RewardsRoutes.Insights, { walletId });
  };
  const openMagic = () => {
    trackMagic({}, about);
    navigate(RewardsRoutes.Magic, { walletId });
  };

  // A monthlyCashback of null or undefined is shown as zero, so the line about the cashback stays
  // in place. The actions take the filled style for topping up alone, which marks it as the main
  // one.
  return (
    <View testID={WALLLET_SCREEN_TEST.SCREEN} style={styles.page}>
      <View>
        <Typography variant="h1" textAlign="center" testID={WALLLET_SCREEN_TEST.BALANCE}>
          {formatPenceToPounds(balance.available)}
        </Typography>
        <Typography textAlign="center">
          <Typography variant="bodyHighlight">{formatPenceToPounds(monthlyCashback || 0)}</Typography>{' '}
          cashback earned
        </Typography>
      </View>
      <View style={styles.actions}>
        <WalletAction
          title="Withdraw"
          icon={WithdrawIcon}
          testID={WALLLET_SCREEN_TEST.WITHDRAW}
          onPress={() => navigate(MoneyRoutes.WithdrawFunds, { walletId })}
        />
        <WalletAction
          title="Top up"
          icon={TopUpIcon}
          isFilled
          testID={WALLLET_SCREEN_TEST.TOPUP}
          onPress={() => navigate(MoneyRoutes.TopUpWallet, { walletId })}
        />
        {hasInsights && (
          <WalletAction
            title="Insights"
            icon={InsightsIcon}
            testID={WALLLET_SCREEN_TEST.INSIGHTS}
            onPress={openInsights}
          />
        )}
      </View>
      {hasMagic && <MagicLink onPress={openMagic} />}
    </View>
  );
}

/**
 * The actions wrap on a narrow screen or with large text. The row gap only has an effect then,
 * between the first row and the next.
 */
const useStyles = makeStyles((theme) => ({
  page: { gap: theme.spacing(3), padding: theme.spacing(2), paddingTop: theme.spacing(3) },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: theme.spacing(4),
    rowGap: theme.spacing(2),
  },
}));
