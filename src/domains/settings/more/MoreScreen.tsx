import { LogoutButton } from '@/auth/logoutConfirmation/LogoutButton';
import { LogoutConfirmation } from '@/auth/logoutConfirmation/LogoutConfirmation';
import { useSetShowLogoutConfirmation } from '@/auth/state/logoutConfirmation';
import { BubbleKit } from '@/components/bubble-kit';
import { useNavigateOnPress } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { AccountUserIcon, AppSettingsIcon, BillIcon, DocumentIcon, PaymentIcon } from '@/design-system/icons';
import { Box } from '@/design-system/second';
import { BillsRoutes } from '@/domains/bills/routeNames';
import { SettingsRoutes } from '../routeNames';
import { VersionLabel } from './VersionLabel';

export const TEST = {
  SCREEN: 'MoreScreen',
  BODY: 'settings-more-screen',
  BILLS: 'settings-more-bills-button',
  PAYMENTS: 'settings-more-payment-details-button',
  ACCOUNT_SETTINGS: 'settings-more-account-settings-button',
  APP_SETTINGS: 'settings-more-app-settings-button',
  BILLING_PREFERENCES: 'more-billing-preferences-button',
};

const { Container, Row } = BubbleKit;

/** The first screen of the More tab: what belongs to the customer and not to one service. */
export function MoreScreen() {
  return (
    <NavigationContainer title="More" collapsed={false}>
      <Box m="$4" testID={TEST.BODY}>
        <Utilities />
        <Settings />
        <Preferences />
        <LogoutSection />
        <VersionLabel />
      </Box>
    </NavigationContainer>
  );
}

const Utilities = () => (
  <Container.Grouped title="Utilities">
    <Row.Navigate
      testID={TEST.BILLS}
      title="Bills"
      icon={BillIcon}
      onPress={useNavigateOnPress(BillsRoutes.Bills)}
    />
    <Row.Navigate
      testID={TEST.PAYMENTS}
      title="Payments"
      icon={PaymentIcon}
      onPress={useNavigateOnPress(BillsRoutes.Payments)}
    />
  </Container.Grouped>
);

const Settings = () => (
  <Container.Grouped title="Settings">
    <Row.Navigate
      testID={TEST.ACCOUNT_SETTINGS}
      title="Account settings"
      icon={AccountUserIcon}
      onPress={useNavigateOnPress(SettingsRoutes.AccountSettings)}
    />
    <Row.Navigate
      testID={TEST.APP_SETTINGS}
      title="App settings"
      icon={AppSettingsIcon}
      onPress={useNavigateOnPress(SettingsRoutes.AppSettings)}
    />
  </Container.Grouped>
);

const Preferences = () => (
  <Container.Grouped title="Preference">
    <Row.Navigate
      testID={TEST.BILLING_PREFERENCES}
      title="Billing preference"
      icon={DocumentIcon}
      onPress={useNavigateOnPress(SettingsRoutes.BillingPreferences)}
    />
  </Container.Grouped>
);

function LogoutSection() {
  const setShowConfirmation = useSetShowLogoutConfirmation();
  return (
    <Box my="$4">
      <LogoutButton onPress={() => setShowConfirmation(true)} />
      <LogoutConfirmation />
    </Box>
  );
}
