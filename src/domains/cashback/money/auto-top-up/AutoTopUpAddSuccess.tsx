/*
 * Confirms that an automatic top-up has been saved, with a short vibration as the screen appears.
 * The route supplies the wallet's id, which both buttons pass on, and the type that is named in
 * the message. Done leads to the wallet, the other button to the list of its automatic top-ups.
 */
import { useEffect } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { vibrate } from '@/core/platform/haptics';
import { DrawnTick } from '@/components/display';
import { Button, makeStyles, Typography } from '@/design-system/first';
import { WalletRoutes } from '../../wallet/routeNames';
import { ActionPage } from '../components/ActionPage';
import { Outcome } from '../components/Outcome';
import { MoneyRoutes } from '../routeNames';

export const TEST = {
  SCREEN: 'auto-top-up-success-screen',
  DONE: 'auto-top-up-success-done',
  MANAGE: 'auto-top-up-success-manage',
};

export function AutoTopUpAddSuccess() {
  const styles = useStyles();
  // `type` goes into the sentence exactly as it comes, with no lookup or change of case, so the
  // caller has to pass wording that a customer can read.
  const { walletId, type } = useRouteParams(MoneyRoutes.AutoTopUpAddSuccess);
  const { navigate } = useNavigation();
  // The empty list limits this to one vibration per mount. React takes whatever an effect returns
  // as its cleanup, so `vibrate` must return nothing or a cleanup function to be passed directly
  // like this.
  useEffect(vibrate, []);
  return (
    <SafeAreaView testID={TEST.SCREEN} style={styles.screen}>
      <ActionPage
        actions={
          <>
            <Button
              type="secondary"
              testID={TEST.DONE}
              onPress={() => navigate(WalletRoutes.WalletDetails, { walletId })}
            >
              Done
            </Button>
            <Button
              mode="text"
              size="small"
              testID={TEST.MANAGE}
              onPress={() => navigate(MoneyRoutes.AutoTopUp, { walletId })}
            >
              Manage auto top ups
            </Button>
          </>
        }
      >
        <Outcome picture={<DrawnTick />} title="Auto top up saved!">
          <Typography textAlign="center">
            {`Your ${type} auto top up been saved.\nYou can access your scheduled auto top ups from the cashback settings section in the app.`}
          </Typography>
        </Outcome>
      </ActionPage>
    </SafeAreaView>
  );
}

/**
 * The safe area is kept free by padding inside this view, so the surface colour also fills the
 * edges of the screen.
 */
const useStyles = makeStyles(({ colors }) => ({ screen: { flex: 1, backgroundColor: colors.surface } }));
