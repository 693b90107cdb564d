/*
 * Draws the banner at the top of a transaction, with the back button, logo, amount, status and
 * merchant. Whether the cashback is of the type `Magic` decides the look: it adds the art, and in
 * the light theme it turns the banner purple with white text. The sign of the amount decides the
 * plus and the refund pill. The arrow on the screen and Android's back button share one handler,
 * so both leave the page in the same way.
 */
import { useIsFocused } from '@react-navigation/native';
import { Image, StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CbcCashbackType, CbcTransactionStatus } from '@/core/graphql/schema.generated';
import { deviceInfo } from '@/core/platform/device';
import { formatPenceToPounds } from '@/components/formatters';
import { useAndroidBackButton, useGoBack, useNavigateOnPress } from '@/components/hooks';
import { column } from '@/design-system/column';
import { DynamicValue, makeDynamicStyles, Typography } from '@/design-system/first';
import { ShopIcon } from '@/design-system/icons';
import { colors, colorsCommon, colorsDark } from '@/design-system/tokens';
import { WalletRoutes } from '../routeNames';
import type { KnownTransaction } from '../types';
import { TransactionBackButton } from './TransactionBackButton';
import { StatusPill } from './StatusPill';
import { formatLocation } from './transactionRecord';
import { WinArt } from './WinArt';

export const DetailsHeaderTest = {
  AMOUNT: 'transaction-detail-amount',
  MERCHANT_NAME: 'transaction-detail-merchant-name',
};

type Props = Pick<
  KnownTransaction,
  'amountInPence' | 'cashbackType' | 'description' | 'location' | 'retailPartner' | 'status'
> & { walletId: string };

/** The header of a transaction: the merchant, the amount and the status. */
export function DetailsHeader({ walletId, amountInPence, ...transaction }: Props) {
  const { description, location, retailPartner, status, cashbackType } = transaction;
  const retailerLogo = retailPartner?.logo;
  const isWin = cashbackType === CbcCashbackType.Magic;
  // Zero is not money in. An amount of 1250 gets '+ ' and the refund pill, while -1250 gets
  // neither and is shown without a minus, because the sign is dropped before formatting.
  const isMoneyIn = amountInPence > 0;
  // On iOS the status bar lies on the banner. On Android it lies above it, on the screen's own colour.
  const isUnderBar = useIsFocused() && deviceInfo.os === 'ios';
  const styles = useStyles({ isWin });
  // The handler passed in opens the details of this wallet, which is why the header needs
  // `walletId`.
  const { handleGoBack } = useGoBack(useNavigateOnPress(WalletRoutes.WalletDetails, { walletId }));
  // Returning true tells React Native that the press has been handled. Otherwise the default back
  // action would run as well.
  useAndroidBackButton(() => {
    handleGoBack();
    return true;
  });
  // The win comes first, because its banner needs the light text colour. A declined transaction of
  // the type `Magic` therefore has a white amount, not a red one.
  const amountColor = isWin
    ? styles.text.color
    : status === CbcTransactionStatus.Declined
      ? styles.declined.color
      : styles.amount.color;

  // The bottom edge is left out because the page goes on below the banner. The logo box shows the
  // retailer's logo, or a shop icon if there is only a location, and stays empty with neither.
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.banner}>
      {isWin && isUnderBar && <StatusBar barStyle="light-content" />}
      {isWin && <WinArt />}
      <View style={styles.content}>
        <TransactionBackButton color={styles.text.color} onPress={handleGoBack} style={styles.back} />
        <View style={styles.row}>
          <View style={styles.logo}>
            {retailerLogo ? (
              <Image source={{ uri: retailerLogo }} resizeMode="contain" style={styles.picture} alt="" />
            ) : (
              location && <ShopIcon size={40} color={colors.purple800} />
            )}
          </View>
          <View style={styles.figures}>
            <Typography
              variant="h3"
              maxFontSizeMultiplier={1.5}
              testID={DetailsHeaderTest.AMOUNT}
              style={{ color: amountColor }}
            >
              {isMoneyIn && '+ '}
              {formatPenceToPounds(Math.abs(amountInPence))}
            </Typography>
            <StatusPill transactionStatus={status} refund={isMoneyIn} />
          </View>
        </View>
        <Typography
          variant="h4"
          role="heading"
          aria-level={1}
          testID={DetailsHeaderTest.MERCHANT_NAME}
          style={styles.text}
        >
          {description}
        </Typography>
        {/* An empty line while the address is loading. */}
        <Typography style={styles.text}>{location ? formatLocation(location) : '\u00a0'}</Typography>
      </View>
    </SafeAreaView>
  );
}

/**
 * `DynamicValue` takes the light colour first and the dark one second. In the dark theme the
 * banner is the same grey with or without a win. The logo box has fixed colours, so it stays white
 * in both themes and the purple shop icon remains readable on it. `overflow` keeps the art within
 * the banner.
 */
const useStyles = makeDynamicStyles((theme, { isWin }: { isWin: boolean }) => ({
  banner: {
    overflow: 'hidden',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: DynamicValue(colors.grey100, colorsDark.grey300),
    backgroundColor: DynamicValue<string, string>(
      isWin ? colorsCommon.brandPrimaryPurple : colorsCommon.brandWhite,
      colorsDark.grey200,
    ),
  },
  content: { ...column, padding: theme.spacing(2) },
  back: { alignSelf: 'flex-start', marginBottom: theme.spacing(2) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: theme.spacing(2),
  },
  logo: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 86,
    height: 86,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.grey100,
    backgroundColor: colorsCommon.brandWhite,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.08)',
  },
  picture: { width: 62, height: 62 },
  figures: { alignItems: 'flex-end', gap: theme.spacing(1) },
  text: { color: isWin ? colorsCommon.brandWhite : theme.typography.heading },
  amount: { color: DynamicValue(colors.purple800, colorsDark.purple700) },
  declined: { color: DynamicValue(colors.red500, colorsDark.red600) },
}));
