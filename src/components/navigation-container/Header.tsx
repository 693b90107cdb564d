import {
  useIsFocused,
  useNavigation as useScreenNavigation,
  useNavigationState,
} from '@react-navigation/native';
import { useEffect, useState, type ReactNode } from 'react';
import { View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { useAndroidBackButton } from '@/core/platform/back-button';
import { DynamicValue, makeDynamicStyles } from '@/design-system/first';
import { colorsCommon, colorsDark } from '@/design-system/tokens';
import { BackButton } from './BackButton';
import { Title } from './Title';

export type HeaderProps = {
  title?: string;
  /** Replaces the back button. */
  left?: ReactNode;
  right?: ReactNode;
  /**
   * Called by the back button and by the phone's back key. Null hides the button. By default the button goes back one
   * screen, if there is one.
   */
  onGoBack?: (() => void) | null;
  /** Draws a shadow, for when content has scrolled beneath the header. */
  isActive?: boolean;
  style?: StyleProp<ViewStyle>;
  onLayout?: (event: LayoutChangeEvent) => void;
};

export function Header({ title, left, right, onGoBack, isActive = false, style, onLayout }: HeaderProps) {
  const styles = useStyles();
  const { goBack } = useNavigation();
  const isFocused = useIsFocused();
  const hasScreenBeneath = useNavigationState((state) => state.routes.length > 1);
  useOneWayBack(onGoBack);

  // Both sides are as wide as the wider one, which keeps the title in the middle.
  // The width begins at the back button's, since most screens have nothing wider there.
  const [sideWidth, setSideWidth] = useState(28);
  const widen = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width > sideWidth) setSideWidth(layout.width);
  };
  const side = [styles.side, { minWidth: sideWidth }];
  const back = onGoBack ?? (onGoBack !== null && hasScreenBeneath && isFocused ? goBack : undefined);

  return (
    <View style={[styles.header, isActive && styles.active, style]} onLayout={onLayout}>
      <View style={side} onLayout={widen}>
        {left ?? (back && <BackButton onPress={back} />)}
      </View>
      <Title style={styles.title}>{title}</Title>
      <View style={[side, styles.right]} onLayout={widen}>
        {right}
      </View>
    </View>
  );
}

/** On a screen with its own `onGoBack`, the phone's back key calls that too, and a swipe can't leave the screen. */
function useOneWayBack(onGoBack: HeaderProps['onGoBack']) {
  const screen = useScreenNavigation();
  useAndroidBackButton(() => {
    onGoBack?.();
    return Boolean(onGoBack);
  });
  const isOwnWay = Boolean(onGoBack);
  useEffect(() => {
    if (!isOwnWay) return;
    screen.setOptions({ gestureEnabled: false });
    return () => screen.setOptions({ gestureEnabled: undefined });
  }, [isOwnWay, screen]);
}

const useStyles = makeDynamicStyles((theme) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 60,
    paddingVertical: theme.spacing(1),
    borderBottomWidth: 1,
    borderBottomColor: 'transparent',
  },
  active: {
    zIndex: 1,
    backgroundColor: DynamicValue(colorsCommon.brandWhite, colorsDark.grey50),
    boxShadow: '0 5px 4px rgba(0, 0, 0, 0.06)',
  },
  side: { marginHorizontal: theme.spacing(2) },
  right: { alignItems: 'flex-end' },
  title: { flexShrink: 1 },
}));
