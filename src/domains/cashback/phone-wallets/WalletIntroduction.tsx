/*
 * Lays out a full-screen page in three parts: a close button at the top right, a scrolling middle
 * with a picture above a raised panel, and an action that stays below the scroll area. The caller
 * supplies the panel's content and the action. The component holds no state, so a press on the
 * close button goes straight to the caller, which has to leave the screen itself.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AnimatedScrollView, ResponsiveImage } from '@/components/display';
import { column } from '@/design-system/column';
import { IconButton, makeDynamicStyles, surfaces } from '@/design-system/first';
import { CloseMediumIcon } from '@/design-system/icons';
import { PayByPhoneIllustration } from '@/design-system/illustrations';

const SIZES = { 0: { width: 179, height: 179 }, 641: { width: 223, height: 223 } };

type Props = {
  testIDs: { screen: string; close: string };
  onClose: () => void;
  /** The description of the wallet. */
  children: ReactNode;
  /** The button at the lower edge. */
  action: ReactNode;
};

/** The frame of the full-screen introductions to Apple Wallet and Google Wallet. */
export function WalletIntroduction({ testIDs, onClose, children, action }: Props) {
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
      <View style={styles.action}>{action}</View>
    </SafeAreaView>
  );
}

/**
 * The page grows to fill the scroll view and the picture takes the height that the panel leaves
 * over, so short content still reaches down to the action. Panel and action share the raised
 * colour and so look like one surface.
 */
const useStyles = makeDynamicStyles(({ spacing }) => ({
  screen: { flex: 1, backgroundColor: surfaces.page },
  bar: { alignItems: 'flex-end', paddingHorizontal: spacing(1) },
  page: { flexGrow: 1, ...column },
  picture: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: spacing(3) },
  panel: {
    gap: spacing(2),
    minHeight: '45%',
    padding: spacing(3),
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: surfaces.raised,
  },
  action: {
    ...column,
    padding: spacing(2),
    backgroundColor: surfaces.raised,
  },
}));
