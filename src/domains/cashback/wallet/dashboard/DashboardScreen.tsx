/*
 * Lays out the wallet list and at most one prompt. The verification state decides on the prompt,
 * and each press ends in a navigation: to the activation, to the identity check, or to the wallet
 * whose id the row hands back.
 */
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { BubbleKit } from '@/components/bubble-kit';
import { makeDynamicStyles, surfaces } from '@/design-system/first';
import { CardsRoutes } from '../../cards/routeNames';
import { OnboardingRoutes } from '../../onboarding/routeNames';
import { WalletRoutes } from '../routeNames';
import { ActivationPrompt, RequiresIDDocumentPrompt, RequiresIDRecheckPrompt } from './prompts';
import type { Verification } from './verification';
import { Wallet, type WalletSummary } from './Wallet';

export const DashboardTest = { screen: 'cashback-dashboard' };

/**
 * The wallets may be missing, in which case the screen falls back to an empty list and can still
 * show a prompt.
 */
type Props = { wallets?: readonly WalletSummary[]; verification: Verification };

/** The customer's wallets, with prompts to activate a card or to verify an identity. */
export function DashboardScreen({ wallets = [], verification }: Props) {
  const styles = useStyles();
  const { cardToActivate, requiresIDRecheck, requiresIDDocument, requiredDocumentName } = verification;
  const { navigate } = useNavigation();
  // A recheck wins if both flags are set. With neither set this still picks the document prompt,
  // but the condition further down keeps it off the page. A card to activate hides the identity
  // prompt altogether.
  const IDPrompt = requiresIDRecheck ? RequiresIDRecheckPrompt : RequiresIDDocumentPrompt;
  return (
    <View testID={DashboardTest.screen} style={styles.page}>
      <BubbleKit.Container.Spaced rowStyle={styles.row}>
        {cardToActivate && <ActivationPrompt onPress={() => navigate(CardsRoutes.Activation)} />}
        {wallets.map((wallet) => (
          <Wallet
            key={wallet.id}
            wallet={wallet}
            onPress={(walletId) => navigate(WalletRoutes.WalletDetails, { walletId })}
          />
        ))}
        {!cardToActivate && (requiresIDRecheck || requiresIDDocument) && (
          <IDPrompt name={requiredDocumentName} onPress={() => navigate(OnboardingRoutes.IDVerification)} />
        )}
      </BubbleKit.Container.Spaced>
    </View>
  );
}

const useStyles = makeDynamicStyles((theme) => ({
  page: { flexGrow: 1, padding: theme.spacing(2), backgroundColor: surfaces.page },
  row: { backgroundColor: surfaces.card },
}));
