import { useIsFocused, useNavigationState } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';
import { useNavigation } from '@/app/navigation';
import { DynamicValue, makeDynamicStyles, Typography } from '@/design-system/first';
import { colorsCommon, colorsDark } from '@/design-system/tokens';
import { BackButton } from './BackButton';

export type HeaderProps = {
  title?: string;
  /** Takes the place of the back control. */
  left?: ReactNode;
  right?: ReactNode;
  /** Null takes the back control away; without it the control goes back one screen, where there is one. */
  onGoBack?: (() => void) | null;
  /** Stands out from what scrolls beneath it. */
  isActive?: boolean;
  style?: StyleProp<ViewStyle>;
  onLayout?: (event: LayoutChangeEvent) => void;
};

export function Header({ title, left, right, onGoBack, isActive = false, style, onLayout }: HeaderProps) {
  const styles = useStyles();
  const { goBack } = useNavigation();
  const isFocused = useIsFocused();
  const hasScreenBeneath = useNavigationState((state) => state.routes.length > 1);
  // Both sides are as wide as the wider one, which keeps the title in the middle.
  const [sideWidth, setSideWidth] = useState<number>();
  const widen = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width > (sideWidth ?? 0)) setSideWidth(layout.width);
  };
  const side = [styles.side, { width: sideWidth }];
  const back = onGoBack ?? (onGoBack !== null && hasScreenBeneath && isFocused ? goBack : undefined);

  return (
    <View style={[styles.header, isActive && styles.active, style]} onLayout={onLayout}>
      <View style={side} onLayout={widen}>
        {left ?? (back && <BackButton onPress={back} />)}
      </View>
      <Typography variant="h3" numberOfLines={1} textAlign="center" style={styles.title} role="heading">
        {title}
      </Typography>
      <View style={[side, styles.right]} onLayout={widen}>
        {right}
      </View>
    </View>
  );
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
    backgroundColor: DynamicValue(colorsCommon.brandWhite, colorsDark.grey50),
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 5 },
    shadowOpacity: 0.06,
    shadowRadius: 4,
    elevation: 10,
  },
  side: { marginHorizontal: theme.spacing(2) },
  right: { alignItems: 'flex-end' },
  title: { flexShrink: 1 },
}));
