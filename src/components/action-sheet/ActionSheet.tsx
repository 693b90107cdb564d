import { useEffect, useState, type ComponentProps, type ReactNode } from 'react';
import {
  Animated,
  Easing,
  Keyboard,
  KeyboardAvoidingView,
  Platform,
  Pressable,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { column } from '@/design-system/column';
import { Card, DynamicValue, makeDynamicStyles, surfaces } from '@/design-system/first';
import { ModalWindow } from '@/design-system/ModalWindow';
import { colors, colorsDark } from '@/design-system/tokens';
import { useCanShowSheet } from '@/design-system/useCanShowSheet';
import { useReducedMotion } from '../display/useReducedMotion';

export const ACTION_SHEET_BACKGROUND_ID = 'action-sheet-background';
export const ACTION_SHEET_CONTENT_ID = 'action-sheet-content';

type SheetProps = {
  /** Called when the customer wants to close the sheet. */
  onDismiss: () => void;
  /** The maximum height. With it, the children have to scroll by themselves. Without it, the whole sheet scrolls. */
  maxHeight?: number;
  children: ReactNode;
};

type Props = SheetProps & Pick<ComponentProps<typeof ModalWindow>, 'visible' | 'label'>;

/**
 * A sheet that slides up from the bottom edge, over everything. The caller opens and closes it. It is hidden while
 * another screen is in front.
 */
export function ActionSheet({ visible, label, ...sheet }: Props) {
  const isShown = useCanShowSheet() && visible;
  return (
    <ModalWindow visible={isShown} label={label} onClose={sheet.onDismiss}>
      {isShown && <Sheet {...sheet} />}
    </ModalWindow>
  );
}

function Sheet({ onDismiss, maxHeight, children }: SheetProps) {
  const styles = useStyles();
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const [translateY] = useState(() => new Animated.Value(maxHeight ?? height));
  const duration = useReducedMotion() ? 0 : 200;
  useEffect(() => {
    Animated.timing(translateY, {
      toValue: 0,
      duration,
      easing: Easing.ease,
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [translateY, duration]);

  const dismiss = () => {
    Keyboard.dismiss();
    onDismiss();
  };
  return (
    <>
      <KeyboardAvoidingView behavior="padding" style={styles.layer}>
        <View testID={ACTION_SHEET_CONTENT_ID} style={[styles.content, { marginTop: top }]}>
          <Animated.View style={[styles.moving, { transform: [{ translateY }] }]}>
            <Card style={[styles.card, { maxHeight: maxHeight ?? height }]}>
              {maxHeight ? children : <ScrollView style={styles.scrolling}>{children}</ScrollView>}
              <View style={{ height: bottom }} />
            </Card>
          </Animated.View>
        </View>
      </KeyboardAvoidingView>
      {/* Lies behind the card, but follows it in the tree, so that the keyboard's focus starts in the card. */}
      <Pressable
        testID={ACTION_SHEET_BACKGROUND_ID}
        role="button"
        aria-label="Close"
        onPress={dismiss}
        style={styles.background}
      />
    </>
  );
}

const useStyles = makeDynamicStyles((theme) => ({
  background: {
    ...StyleSheet.absoluteFill,
    zIndex: -1,
    backgroundColor: DynamicValue(`${colors.grey1000}b3`, `${colorsDark.grey25}b3`),
  },
  // Touches beside the card reach the background.
  layer: { flex: 1, pointerEvents: 'box-none' },
  content: { flex: 1, justifyContent: 'flex-end', paddingTop: theme.spacing(2), pointerEvents: 'box-none' },
  moving: { flexShrink: 1, ...column },
  card: {
    flexShrink: 1,
    padding: 0,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
    overflow: 'hidden',
    backgroundColor: surfaces.raised,
  },
  scrolling: { flexGrow: 0 },
}));
