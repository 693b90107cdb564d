import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AnimatedScrollView, ResponsiveImage } from '@/components/display';
import { IconButton, makeDynamicStyles, surfaces } from '@/design-system/first';
import { CloseMediumIcon } from '@/design-system/icons';
import { PayByPhoneIllustration } from '@/design-system/illustrations';

const SIZES = { 0: { width: 179, height: 179 }, 641: { width: 223, height: 223 } };

type Props = {
  testIDs: { screen: string; close: string };
  onClose: () => void;
  /** What stands on the panel: what the wallet does, and at its end what can be done. */
  children: ReactNode;
};

/** Introduces one of the phone's own wallets, in front of everything. */
export function WalletIntroduction({ testIDs, onClose, children }: Props) {
  const styles = useStyles();
  return (
    <SafeAreaView testID={testIDs.screen} style={styles.screen}>
      <View style={styles.bar}>
        <IconButton testID={testIDs.close} icon={CloseMediumIcon} label="Close" onPress={onClose} />
      </View>
      <AnimatedScrollView contentContainerStyle={styles.page}>
        <View style={styles.picture}>
          <ResponsiveImage source={PayByPhoneIllustration} sizes={SIZES} />
        </View>
        <View style={styles.panel}>{children}</View>
      </AnimatedScrollView>
    </SafeAreaView>
  );
}

const useStyles = makeDynamicStyles(({ spacing }) => ({
  screen: { flex: 1, backgroundColor: surfaces.page },
  bar: { alignItems: 'flex-end', paddingHorizontal: spacing(1) },
  page: { flexGrow: 1, width: '100%', maxWidth: 640, alignSelf: 'center' },
  picture: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: spacing(3) },
  panel: {
    gap: spacing(2),
    minHeight: '50%',
    padding: spacing(3),
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: surfaces.raised,
  },
}));
