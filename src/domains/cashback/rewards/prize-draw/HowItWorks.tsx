/*
 * Explains the prize draw in three steps and leads on to its terms and to the list of retail
 * partners. Both ways out send their event first and then navigate, and both events carry the same
 * wallet as context. The steps share one small layout, which differs just in icon, title and text.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { BrowserRoutes, useNavigation } from '@/core/navigation';
import {
  Button,
  Card,
  DynamicValue,
  makeDynamicStyles,
  surfaces,
  TextLink,
  Typography,
} from '@/design-system/first';
import { CashbackCardMediumIcon, PrizeIcon, ShopIcon, type IconProps } from '@/design-system/icons';
import { colors, colorsDark } from '@/design-system/tokens';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import { TERMS_URL } from '../../shared/constants';
import {
  useTrackCashbackMagicRetailPartnersButtonClicked,
  useTrackCashbackMagicTermsButtonClicked,
} from '../analytics';
import { useRetailerCount } from '../retailers/useRetailerCount';
import { RewardsRoutes } from '../routeNames';

export function HowItWorks({ walletId }: { walletId: string }) {
  const styles = useStyles();
  const { navigate } = useNavigation();
  // The text puts a plus sign after this number, so it has to be a lower bound: 45 reads as "45+
  // Retail Partners".
  const retailerCountNearestFive = useRetailerCount();
  const trackTerms = useTrackCashbackMagicTermsButtonClicked();
  const trackRetailers = useTrackCashbackMagicRetailPartnersButtonClicked();
  // Shared by both events, so that they are assigned to the same wallet.
  const about = { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] };
  const openTerms = () => {
    trackTerms({}, about);
    navigate(BrowserRoutes.Browser, { uri: TERMS_URL });
  };
  // The list of partners gets the wallet as a route parameter, as it can't read it from this
  // component.
  const openRetailers = () => {
    trackRetailers({}, about);
    navigate(RewardsRoutes.Retailers, { walletId });
  };
  return (
    <Card style={styles.card}>
      <Typography variant="h5" role="heading">
        How it works
      </Typography>
      <Step icon={ShopIcon} title="Shop">
        {`Shop at any one of our ${retailerCountNearestFive}+ Retail Partners.`}
      </Step>
      <Step icon={CashbackCardMediumIcon} title="Pay">
        Pay using your Cashback Card.
      </Step>
      <Step icon={PrizeIcon} title="Magic!">
        You'll be in with a chance of winning up to 100% cashback.
      </Step>
      <Typography textAlign="center">
        <TextLink onPress={openTerms}>Terms and conditions</TextLink> apply.
      </Typography>
      <Button mode="outlined" onPress={openRetailers}>
        View Retail Partners
      </Button>
    </Card>
  );
}

/**
 * The text is a single string. That is why the sentence with the number of partners is a template
 * literal: text mixed with an expression in JSX would arrive as an array and fail the type check.
 */
type StepProps = { icon: ComponentType<IconProps>; title: string; children: string };

/**
 * The icon is renamed with a capital letter, because JSX takes a lower-case tag for a built-in
 * element.
 */
function Step({ icon: Icon, title, children }: StepProps) {
  const styles = useStyles();
  return (
    <View style={styles.step}>
      <Icon size={24} color={styles.icon.color} />
      <View style={styles.text}>
        <Typography variant="bodyHighlight">{title}</Typography>
        <Typography>{children}</Typography>
      </View>
    </View>
  );
}

/**
 * The icon takes its colour as a prop, so Step reads it out of this style. The text's flex makes
 * long sentences wrap beside the icon instead of running out of the row.
 */
const useStyles = makeDynamicStyles((theme) => ({
  card: { gap: theme.spacing(2), backgroundColor: surfaces.card },
  step: { flexDirection: 'row', gap: theme.spacing(2) },
  icon: { color: DynamicValue(colors.pink500, colorsDark.grey700) },
  text: { flex: 1 },
}));
