/*
 * Covers a screen with a half-transparent layer and a turning ring in a raised box. Assistive
 * technology gets one progress bar labelled Loading, and the hook announces the same word.
 */
import { View, type ViewProps } from 'react-native';
import { DynamicValue, makeDynamicStyles, surfaces } from '@/design-system/first';
import { useProgressAnnouncement } from '@/design-system/LiveText';
import { colors, colorsDark } from '@/design-system/tokens';
import { ScreenOverlay } from './ScreenOverlay';
import { LoadingRing } from './LoadingRing';

/** Darkens and blocks a screen, with a spinner, while a task runs. */
export function LoadingOverlaySpinner({ style, ...others }: Omit<ViewProps, 'children'>) {
  const styles = useStyles();
  useProgressAnnouncement('Loading');
  return (
    <ScreenOverlay
      accessible
      role="progressbar"
      aria-label="Loading"
      {...others}
      style={[styles.overlay, style]}
    >
      <View style={styles.box}>
        <LoadingRing />
      </View>
    </ScreenOverlay>
  );
}

/**
 * The suffix b3 is the colour's alpha in hexadecimal: 179 of 255, or about 70% opaque, so the
 * screen still shows through.
 */
const useStyles = makeDynamicStyles((theme) => ({
  overlay: { backgroundColor: DynamicValue(`${colors.grey1000}b3`, `${colorsDark.grey25}b3`) },
  box: {
    padding: theme.spacing(4),
    borderRadius: 12,
    backgroundColor: surfaces.raised,
  },
}));
