/*
 * Shows the More tab as grouped rows that lead to bills, payments and settings, followed by the
 * log-out and the app version. Each row is a Link, which turns a typed route name into a press
 * handler and picks an icon colour for the colour scheme. Logging out takes two steps: the button
 * sets a shared flag, and the confirmation placed beside it handles the rest.
 */
import type { RouteName } from '@/core/navigation';
import { LogoutButton } from '@/auth/logoutConfirmation/LogoutButton';
import { LogoutConfirmation } from '@/auth/logoutConfirmation/LogoutConfirmation';
import { useSetShowLogoutConfirmation } from '@/core/session/state/logoutConfirmation';
import { BubbleKit } from '@/components/bubble-kit';
import { useNavigateOnPress } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import type { RowIcon } from '@/components/rows';
import { useDynamicValue } from '@/design-system/first';
import { AccountUserIcon, AppSettingsIcon, BillIcon, DocumentIcon, PaymentIcon } from '@/design-system/icons';
import { Box } from '@/design-system/second';
import { colors, colorsDark } from '@/design-system/tokens';
import { BillsRoutes } from '@/domains/bills/routeNames';
import { SettingsRoutes } from '../routeNames';
import { VersionLabel } from './VersionLabel';

/**
 * The tests find the rows by these values, so a changed string has to be changed there too.
 */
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

/** The first screen of the More tab: bills, payments, settings and the log-out. */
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
    <Link testID={TEST.BILLS} title="Bills" icon={BillIcon} route={BillsRoutes.Bills} />
    <Link testID={TEST.PAYMENTS} title="Payments" icon={PaymentIcon} route={BillsRoutes.Payments} />
  </Container.Grouped>
);

const Settings = () => (
  <Container.Grouped title="Settings">
    <Link
      testID={TEST.ACCOUNT_SETTINGS}
      title="Account settings"
      icon={AccountUserIcon}
      route={SettingsRoutes.AccountSettings}
    />
    <Link
      testID={TEST.APP_SETTINGS}
      title="App settings"
      icon={AppSettingsIcon}
      route={SettingsRoutes.AppSettings}
    />
  </Container.Grouped>
);

const Preferences = () => (
  <Container.Grouped title="Preference">
    <Link
      testID={TEST.BILLING_PREFERENCES}
      title="Billing preference"
      icon={DocumentIcon}
      route={SettingsRoutes.BillingPreferences}
    />
  </Container.Grouped>
);

/**
 * RouteName limits route to names that the navigation knows, so a misspelt target fails at compile
 * time.
 */
type LinkProps = { title: string; icon: RowIcon; route: RouteName; testID: string };

/**
 * route is taken out because the row itself has no use for it. The remaining props go to
 * Row.Navigate as they are.
 */
function Link({ route, ...others }: LinkProps) {
  const color = useDynamicValue(colors.purple800, colorsDark.pink700);
  // useNavigateOnPress is a hook although it stands inside the JSX. It has to run on each render,
  // so it must not be moved into a condition or into the press callback.
  return <Row.Navigate {...others} iconStyle={{ color }} onPress={useNavigateOnPress(route)} />;
}

/**
 * The button and the dialog aren't connected by props: the button sets the shared confirmation
 * state, and LogoutConfirmation takes no props. Without the dialog in this tree, a press would set
 * the flag with nothing here to answer it.
 */
function LogoutSection() {
  const setShowConfirmation = useSetShowLogoutConfirmation();
  return (
    <Box my="$4">
      <LogoutButton onPress={() => setShowConfirmation(true)} />
      <LogoutConfirmation />
    </Box>
  );
}
