/*
 * Congratulates the customer on a payment that won the draw, and compares the cashback won with
 * what the payment would have earned otherwise. As soon as the screen is mounted, the win is added
 * to the stored list of seen wins, however the customer leaves afterwards. Both ways out, closing
 * and pressing the payment's card, send their own event before they navigate. The screen itself
 * loads nothing: the payment comes in as a prop.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { TabRoutes, useNavigation } from '@/core/navigation';
import { formatPenceToPounds } from '@/components/formatters';
import { useGoBack } from '@/components/hooks';
import {
  Button,
  Card,
  DynamicValue,
  IconButton,
  makeDynamicStyles,
  surfaces,
  Typography,
} from '@/design-system/first';
import { ChevronRightMediumIcon, CloseMediumIcon } from '@/design-system/icons';
import { WinIllustration } from '@/design-system/illustrations';
import { colors, colorsDark } from '@/design-system/tokens';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import { calculateCashbackPercentage, type WalletTransactionDetailType } from '../../wallet';
import {
  useTrackCashbackMagicCongratsScreenDismissed,
  useTrackCashbackMagicCongratsTransactionDetailsButtonClicked,
} from '../analytics';
import { useCashbackMagicViewedTransactions } from '../rewardsPreferences';
import { RetailerLogo } from '../retailers/RetailerLogo';
import { MagicArt } from './MagicArt';

export const TEST = { CLOSE: 'cashback-magic-congratulations-close' };

type Props = { transaction: WalletTransactionDetailType; walletId: string };

/** The cashback that the payment would have earned without the win: the partner's rate, or 1% at other shops. */
const calculateCashbackAmountInPence = ({
  amountInPence,
  retailPartner,
}: Pick<WalletTransactionDetailType, 'amountInPence' | 'retailPartner'>) =>
  Math.abs(amountInPence * (parseFloat(retailPartner?.percentage || '1') || 1)) / 100;

/**
 * The struck-out amount is the usual cashback and the green one is the win. For a payment of -2500
 * pence at a shop without a partner, the usual amount is |-2500 × 1| / 100 = 25 pence. A partner's
 * rate of "4%" is read as 4 and gives 100 pence.
 */
export function MagicWinnersModal({ transaction, walletId }: Props) {
  const styles = useStyles();
  const { dismiss, openCashback } = useWin(transaction.id, walletId);
  // Amounts are shown without their sign, since a payment can be negative.
  const { amountInPence, cashbackEarnedInPence, cashbackEarnedPercent, retailPartner } = transaction;
  // A rate of zero counts like none and is calculated from the payment instead. If that doesn't
  // give a number above zero either, the line with the percentage is left out.
  const percentage = cashbackEarnedPercent || calculateCashbackPercentage(transaction);
  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.close}>
        <IconButton icon={CloseMediumIcon} label="Close" testID={TEST.CLOSE} onPress={dismiss} />
      </View>
      <ScrollView style={styles.scrolling} contentContainerStyle={styles.content}>
        <Typography variant="h1" role="heading" maxFontSizeMultiplier={1.1} textAlign="center">
          Congratulations!
        </Typography>
        {percentage > 0 && (
          <Typography variant="h4" textAlign="center">
            You've won {percentage}% cashback 🎉
          </Typography>
        )}
        <View style={styles.middle}>
          <View style={styles.art}>
            <MagicArt />
          </View>
          <WinIllustration style={styles.picture} />
          <Card onPress={openCashback} style={styles.card}>
            <RetailerLogo logo={retailPartner?.logo} style={styles.logo} />
            <View style={styles.columns}>
              <View style={styles.column}>
                <Typography>Spent</Typography>
                <Typography variant="bodyHighlight">
                  {formatPenceToPounds(Math.abs(amountInPence))}
                </Typography>
              </View>
              <View style={styles.column}>
                <Typography>Earned</Typography>
                <View style={styles.amounts}>
                  <Typography variant="small" style={styles.before}>
                    {formatPenceToPounds(calculateCashbackAmountInPence(transaction))}
                  </Typography>
                  <Typography variant="bodyHighlight" style={styles.won}>
                    {formatPenceToPounds(Math.abs(cashbackEarnedInPence))}
                  </Typography>
                </View>
              </View>
            </View>
            <ChevronRightMediumIcon />
          </Card>
        </View>
      </ScrollView>
      <Button onPress={dismiss}>Done</Button>
    </SafeAreaView>
  );
}

/**
 * Records the win as seen and provides the two ways out of the screen.
 */
function useWin(transactionId: string, walletId: string) {
  const { openTab } = useNavigation();
  const openWallets = () => openTab(TabRoutes.Cashback);
  // The Cashback tab is handed over as the place to go for closing the screen.
  const { handleGoBack } = useGoBack(openWallets);
  const about = { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] };
  const trackDismissed = useTrackCashbackMagicCongratsScreenDismissed();
  const trackDetails = useTrackCashbackMagicCongratsTransactionDetailsButtonClicked();

  // Remembers the win, so that the wallet doesn't show it again.
  const [viewed, setViewed] = useCashbackMagicViewedTransactions();
  // An effect event reads the list as it is when the effect runs, without making the list a
  // dependency. Otherwise the write below would set off the effect again.
  const remember = useEffectEvent(() => {
    // Keeps a transaction from being listed twice if its screen is opened again. The wallet is
    // stored with it but not compared.
    if (viewed.some((one) => one.transactionId === transactionId)) return;
    setViewed([...viewed, { transactionId, walletId }]);
  });
  // Runs on mount and not on dismissal, so that leaving by the system's back gesture counts as
  // seen too.
  useEffect(() => remember(), []);

  return {
    dismiss: () => {
      trackDismissed({}, about);
      handleGoBack();
    },
    // Opens the tab directly instead of going back, so it leads to the same place wherever the
    // screen was opened from.
    openCashback: () => {
      trackDetails({}, about);
      openWallets();
    },
  };
}

/**
 * The negative margins cancel the page's padding, so that the scrolling area and the art reach the
 * screen's edges, and the padding inside puts the content back in line. The content grows to the
 * full height, which centres the middle part on tall screens, while short screens scroll.
 */
const useStyles = makeDynamicStyles((theme) => ({
  page: { flex: 1, padding: theme.spacing(2), backgroundColor: theme.colors.surface },
  scrolling: { marginHorizontal: -theme.spacing(2) },
  content: { flexGrow: 1, paddingHorizontal: theme.spacing(2) },
  close: { alignSelf: 'flex-end' },
  middle: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.spacing(3),
    marginHorizontal: -theme.spacing(2),
    padding: theme.spacing(2),
  },
  art: { ...StyleSheet.absoluteFill, opacity: 0.5 },
  // In front of the background, also in browsers.
  picture: { position: 'relative' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.spacing(1.5),
    width: '100%',
    maxWidth: 480,
    backgroundColor: surfaces.raised,
    boxShadow: '0 2px 8px rgba(30, 10, 70, 0.16)',
  },
  logo: { width: 48, height: 48 },
  // If the amounts don't fit side by side, they stand one below the other.
  columns: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: theme.spacing(1.5) },
  column: { flexGrow: 1, maxWidth: '100%' },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: theme.spacing(0.5) },
  before: {
    textDecorationLine: 'line-through',
    color: DynamicValue(colors.grey600, colorsDark.grey600),
  },
  won: { color: DynamicValue(colors.green600, colorsDark.green600) },
}));
