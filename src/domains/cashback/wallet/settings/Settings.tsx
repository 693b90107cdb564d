/*
 * Lists the settings of the wallet whose id comes from the route, and each row leads to another
 * screen. Most rows are fixed, but the one for Open Banking depends on a feature flag and the one
 * for a second card on a query. The state of that query also controls the layout: the lower groups
 * wait for `isReady`, and `isLate` decides where the second card's row goes.
 */
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { BubbleKit } from '@/components/bubble-kit';
import { isFirstLoad, useShortWait } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { useDynamicValue } from '@/design-system/first';
import {
  AutoTopUpIcon,
  BankIcon,
  BellIcon,
  CashbackCardMediumIcon,
  HelpMediumContainedIcon,
  LegalIcon,
  LimitsIcon,
} from '@/design-system/icons';
import { Box } from '@/design-system/second';
import { colors, colorsDark } from '@/design-system/tokens';
import { SettingsRoutes } from '@/domains/settings/routeNames';
import { SupportRoutes } from '@/domains/support/routeNames';
import { CardsRoutes } from '../../cards/routeNames';
import { MoneyRoutes } from '../../money/routeNames';
import { WalletRoutes } from '../routeNames';
import { useCanAddCardQuery } from './settings.generated';

export const TEST = {
  AUTO_TOP_UPS: 'auto-top-ups-button',
  NOTIFICATIONS: 'notifications-button',
  OPEN_BANKING_CONSENTS: 'open-banking-consents-button',
  LOST_MY_CARD: 'lost-card-button',
  LEGAL: 'legal-button',
  TOP_UP_AND_SPEND_LIMITS: 'top-up-spend-limit-button',
  SCREEN: 'cashback-settings-screen',
  ADD_SECOND_CARD: 'add-second-card-button',
};

/**
 * Both values are passed on to the support article's route. The title is a copy, so it has to be
 * updated here if the article is renamed.
 */
export const lostMyCardArticle = {
  id: '7AEM1csF7OXWNUGqWSqr8r',
  title: "I've lost my cashback card / my card has been stolen",
};

const { Container, Row } = BubbleKit;

/** The wallet's settings, and its less common actions. */
export function Settings() {
  // The id is needed for the query about a second card, and is passed on to the auto top-up and
  // Open Banking screens.
  const { walletId } = useRouteParams(WalletRoutes.Settings);
  const { navigate } = useNavigation();
  // The row for Open Banking stays hidden unless the flag is on, since false is the fallback.
  const hasConsents = useBooleanFlagValue(FeatureId.CASHBACK_OPEN_BANKING_CONSENT, false);
  // If this query fails, only the row for a second card is missing.
  const canAdd = useCanAddCardQuery({ variables: { walletId }, context: { withCastleToken: true } });
  // The rows below the one for a second card would move when it appears.
  const { isReady, isLate } = useShortWait(isFirstLoad(canAdd));
  // Resolved once for the light or dark theme and shared by the icons, because a hook can't be
  // called inside the conditional rows.
  const iconStyle = { color: useDynamicValue(colors.purple800, colorsDark.pink700) };
  // The outer `canAddCard` is an object that may be null, and the inner one is the actual answer.
  // While the query loads, after a failure or when no card can be added, the expression is false,
  // null or undefined, and React renders nothing for these. The row is built here because the JSX
  // has two places for it.
  const secondCard = canAdd.data?.wallet?.canAddCard?.canAddCard && (
    <Row.Navigate
      testID={TEST.ADD_SECOND_CARD}
      icon={CashbackCardMediumIcon}
      iconStyle={iconStyle}
      title="Add a second card"
      onPress={() => navigate(WalletRoutes.ComingSoon)}
    />
  );
  // The conditions on `isLate` exclude each other, so the row for a second card never appears
  // twice. If the answer comes in time, the row closes the first group, after "Notifications" or
  // "Open Banking". If it comes late, the row goes to the very end, after "Top-up & spend limits",
  // where no other row moves under the customer's finger.
  return (
    <NavigationContainer title="Settings">
      <Box m="$4" testID={TEST.SCREEN}>
        <Container.Grouped>
          <Row.Navigate
            testID={TEST.AUTO_TOP_UPS}
            icon={AutoTopUpIcon}
            iconStyle={iconStyle}
            title="Auto top-ups"
            onPress={() => navigate(MoneyRoutes.AutoTopUp, { walletId })}
          />
          <Row.Navigate
            testID={TEST.NOTIFICATIONS}
            icon={BellIcon}
            iconStyle={iconStyle}
            title="Notifications"
            onPress={() => navigate(SettingsRoutes.AppSettings)}
          />
          {hasConsents && (
            <Row.Navigate
              testID={TEST.OPEN_BANKING_CONSENTS}
              icon={BankIcon}
              iconStyle={iconStyle}
              title="Open Banking"
              onPress={() => navigate(CardsRoutes.OpenBankingConsents, { walletId })}
            />
          )}
          {!isLate && secondCard}
        </Container.Grouped>
        {isReady && (
          <>
            <Container.Grouped>
              <Row.Navigate
                testID={TEST.LOST_MY_CARD}
                icon={HelpMediumContainedIcon}
                iconStyle={iconStyle}
                title="I've lost my card"
                onPress={() =>
                  navigate(SupportRoutes.SupportArticle, {
                    articleId: lostMyCardArticle.id,
                    articleTitle: lostMyCardArticle.title,
                  })
                }
              />
            </Container.Grouped>
            <Container.Grouped>
              <Row.Navigate
                testID={TEST.LEGAL}
                icon={LegalIcon}
                iconStyle={iconStyle}
                title="Legal"
                onPress={() => navigate(WalletRoutes.Legal)}
              />
              <Row.Navigate
                testID={TEST.TOP_UP_AND_SPEND_LIMITS}
                icon={LimitsIcon}
                iconStyle={iconStyle}
                title="Top-up & spend limits"
                onPress={() => navigate(WalletRoutes.Balance)}
              />
              {isLate && secondCard}
            </Container.Grouped>
          </>
        )}
      </Box>
    </NavigationContainer>
  );
}
