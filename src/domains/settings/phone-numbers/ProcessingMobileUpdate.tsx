import { useEffect } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Callbacks, TabRoutes, useNavigation } from '@/core/navigation';
import { useAction } from '@/components/actions';
import { DrawnTick } from '@/components/display';
import { useAndroidBackButton } from '@/components/hooks';
import { LoadingAnimation } from '@/components/loading';
import { IconButton, makeStyles } from '@/design-system/first';
import { CloseMediumIcon } from '@/design-system/icons';
import { useAnnouncement } from '@/design-system/LiveText';
import { Heading } from '@/design-system/second';
import { useIsScreenInFront } from '@/design-system/useIsScreenInFront';
import { SettingsRoutes } from '../routeNames';
import { mobileChange } from './mobileChange';

export const TEST = {
  SCREEN: 'mobile-update-processing-screen',
  STATUS: 'mobile-update-processing-status-label',
};

/** Covers the form while the mobile number changes, and then confirms the change. Closing it leads to the More tab. */
export function ProcessingMobileUpdate() {
  const styles = useStyles();
  const { navigate, openTabAtStart } = useNavigation();
  const { state } = useAction(mobileChange, 'customer', {
    // The title of this screen tells the success. The callback closes all screens in front of the one that waits for the
    // number, so it isn't called while a link's page covers this screen.
    onDone(_, { onUpdated }) {
      if (onUpdated) Callbacks.execute(onUpdated)();
    },
  });
  const hasFailed = useIsScreenInFront() && ['refused', 'unconfirmed', 'unsent'].includes(state.status);
  useEffect(() => {
    if (hasFailed) navigate(SettingsRoutes.AccountSettings);
  }, [hasFailed, navigate]);
  const isLoading = state.status !== 'done';
  const status = isLoading ? 'Updating mobile number' : 'Mobile number updated';
  useAnnouncement(status);
  const close = () => openTabAtStart(TabRoutes.More);
  useAndroidBackButton(() => {
    close();
    return true;
  });
  return (
    <SafeAreaView style={styles.screen} testID={TEST.SCREEN}>
      <View style={styles.close}>
        <IconButton icon={CloseMediumIcon} label="Close" onPress={close} />
      </View>
      <View style={styles.middle} role="status">
        <View style={styles.picture}>{isLoading ? <LoadingAnimation /> : <DrawnTick size={120} />}</View>
        <Heading size="h3" textAlign="center" testID={TEST.STATUS}>
          {status}
        </Heading>
      </View>
    </SafeAreaView>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  screen: { flex: 1, padding: spacing(1), backgroundColor: colors.surface },
  close: { alignItems: 'flex-end' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing(3), padding: spacing(2) },
  // The same height in both states, so that the text doesn't move.
  picture: { height: 120, justifyContent: 'center' },
}));
