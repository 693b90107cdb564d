/*
 * Confirms the new billing preference. The kind of delivery comes from the route's parameters and
 * not from a query, so a server that is still behind can't make the text wrong. The button and
 * Android's back button share one way out, to the start of the More tab.
 */
import { SafeAreaView } from 'react-native-safe-area-context';
import { TabRoutes, useNavigation, useRouteParams } from '@/core/navigation';
import { DrawnTick } from '@/components/display';
import { useAndroidBackButton } from '@/components/hooks';
import { makeStyles } from '@/design-system/first';
import { Button, Center, Heading, Text } from '@/design-system/second';
import { SettingsRoutes } from '../routeNames';
import { BILLING_TYPE } from './billingPreferenceChange';

export const TEST = { SCREEN: 'billing-preferences-success', DONE: 'updated-preferences-done' };

export function BillingPreferencesSuccess() {
  const styles = useStyles();
  const { openTabAtStart } = useNavigation();
  // useBillingPreferences passes the change it has just sent as the parameters. Any type other
  // than EMAIL reads as "post".
  const { billingType } = useRouteParams(SettingsRoutes.BillingPreferencesSuccess);
  const finish = () => openTabAtStart(TabRoutes.More);
  // Returning true marks the press as handled, so the default step back to the form doesn't happen
  // as well.
  useAndroidBackButton(() => {
    finish();
    return true;
  });
  return (
    <SafeAreaView style={styles.screen} testID={TEST.SCREEN}>
      <Center flex={1} gap="$4">
        <DrawnTick />
        <Heading size="h3" textAlign="center">
          Billing preference updated
        </Heading>
        <Text role="alert" textAlign="center">
          Thanks for updating your billing preference. You'll now get your next bill by{' '}
          {billingType === BILLING_TYPE.EMAIL ? 'email' : 'post'}.
        </Text>
      </Center>
      <Button testID={TEST.DONE} onPress={finish}>
        Done
      </Button>
    </SafeAreaView>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  screen: { flex: 1, padding: spacing(3), backgroundColor: colors.surface },
}));
