/*
 * Draws a row with a title that shows or hides the content below it. The component keeps the open
 * state itself: a press reports to the caller's callbacks and then toggles, while the function put
 * into togglePressRef toggles without reporting.
 */
import { type ReactNode, type RefObject, useEffect, useState } from 'react';
import { LayoutAnimation, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from '@/components/display';
import { makeStyles, Pressable } from '@/design-system/first';
import { Text } from '@/design-system/second';
import { colors, colorsDark } from '@/design-system/tokens';
import { Chevron } from './Chevron';

type Props = {
  title: ReactNode;
  /** Rendered only while the accordion is open. */
  children?: ReactNode;
  border?: boolean;
  /** A disabled accordion doesn't open and has no chevron. */
  disabled?: boolean;
  testId?: string;
  /**
   * Called by each press, also one that closes, before the state changes.
   */
  onPress?: () => void;
  /** Called by each press that opens the accordion. */
  onExpandPress?: () => void;
  style?: { row?: StyleProp<ViewStyle>; title?: StyleProp<TextStyle> } | false;
  /** Receives a function that opens or closes the accordion. */
  togglePressRef?: RefObject<(() => void) | null | undefined>;
};

export function Accordion({
  title,
  children,
  border = false,
  disabled = false,
  testId,
  onPress,
  onExpandPress,
  style,
  togglePressRef,
}: Props) {
  const styles = useStyles();
  const isMotionReduced = useReducedMotion();
  const [isOpen, setIsOpen] = useState(false);
  const { row, title: titleStyle } = style || {};

  const toggle = () => {
    // Has to come before the state change, since it animates the next layout.
    if (!isMotionReduced) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsOpen((current) => !current);
  };
  // Without a dependency list it runs after every render, so the ref holds the toggle that knows
  // the present motion setting.
  useEffect(() => {
    if (togglePressRef) togglePressRef.current = toggle;
  });

  const press = () => {
    onPress?.();
    // isOpen is still the value from before this press, so false means that the press opens.
    if (!isOpen) onExpandPress?.();
    toggle();
  };
  // Closed content is unmounted, so what it held in its own state is gone at the next opening.
  return (
    <View style={border && styles.border}>
      <Pressable
        data-test={testId}
        disabled={disabled}
        aria-expanded={disabled ? undefined : isOpen}
        onPress={press}
        style={[styles.row, row]}
      >
        <View style={styles.title}>
          {typeof title === 'string' ? (
            <Text highlight style={[styles.titleText, titleStyle]}>
              {title}
            </Text>
          ) : (
            title
          )}
        </View>
        {!disabled && <Chevron isOpen={isOpen} />}
      </Pressable>
      {isOpen && !disabled && children}
    </View>
  );
}

const useStyles = makeStyles(({ dark, spacing, typography }) => ({
  border: {
    borderWidth: 2,
    borderRadius: spacing(3),
    borderColor: dark ? colorsDark.grey300 : colors.grey100,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing(2),
    padding: spacing(3),
  },
  title: { flexShrink: 1 },
  titleText: { color: typography.heading },
}));
