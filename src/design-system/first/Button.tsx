/*
 * Draws the kit's button in all its looks, including one choice of a radio group. The props are
 * reduced to a text, background and border colour by `getLook`, from which the styles are made;
 * the icon and the loader then take the label's colour from those styles. While an action runs,
 * the button ignores presses and its content gives way to the loader.
 */
import { isValidElement, type ComponentType, type ReactElement, type ReactNode } from 'react';
import {
  View,
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { spaceKey } from '../keys';
import { useBusyAnnouncement } from '../LiveText';
import { colorsDark } from '../tokens';
import { Loader } from './Loader';
import { makeStyles } from './makeStyles';
import { palette } from './palette';
import { Pressable } from './Pressable';
import type { Theme } from './theme';
import { Typography } from './Typography';

type Mode = 'contained' | 'outlined' | 'text';
type Type = 'secondary' | 'danger';
/**
 * Either a finished element, which is drawn untouched, or a component, which gets its size and
 * colour from the button.
 */
type Icon = ReactElement | ComponentType<{ width: number; height: number; color: string }>;

type ButtonProps = {
  /** The label. */
  children: ReactNode;
  onPress?: (event: GestureResponderEvent) => void;
  mode?: Mode;
  type?: Type;
  size?: 'small' | 'normal';
  /** For one choice of several, in a view with the role "radiogroup". The chosen one is filled. */
  isChosen?: boolean;
  disabled?: boolean;
  /** Shows a loader and ignores presses while the button's action runs. */
  loading?: boolean;
  /** -1 for a button that disappears when the focus moves to it. */
  tabIndex?: 0 | -1;
  icon?: Icon;
  style?: StyleProp<ViewStyle>;
  labelStyleOverride?: StyleProp<TextStyle>;
  contentStyleOverride?: StyleProp<ViewStyle>;
  testID?: string;
  'data-test'?: string;
};

/**
 * Without an explicit `mode`, only `isChosen={false}` gives an outline; true and undefined both
 * give a filled button. The difference between false and undefined matters again below, where any
 * defined value turns the button into a radio button.
 */
export function Button({
  children,
  isChosen,
  mode = isChosen === false ? 'outlined' : 'contained',
  type,
  size = 'normal',
  disabled = false,
  loading = false,
  icon,
  style,
  labelStyleOverride,
  contentStyleOverride,
  ...others
}: ButtonProps) {
  // Only `disabled` goes into the look. A loading button ignores presses too, but keeps its usual
  // colours.
  const styles = useStyles({ mode, type, size, disabled });
  // Has to be told `disabled` and `loading` apart: loading reads out a fixed word, while a
  // disabled button reads out its label only if that has changed since the first render.
  useBusyAnnouncement(children, disabled, loading);
  return (
    <Pressable
      {...others}
      {...(isChosen !== undefined && { role: 'radio', 'aria-checked': isChosen, ...spaceKey })}
      disabled={disabled || loading}
      aria-busy={loading}
      style={[styles.button, style]}
    >
      <View style={[styles.content, contentStyleOverride, loading && styles.hidden]}>
        {icon && drawIcon(icon, styles.label.color)}
        <Typography variant="bodyHighlight" textAlign="center" style={[styles.label, labelStyleOverride]}>
          {children}
        </Typography>
      </View>
      {loading && <Loader color={styles.label.color} style={styles.loader} />}
    </Pressable>
  );
}

/**
 * Tests for an element rather than for a function, because components wrapped in `memo` or
 * `forwardRef` are objects too.
 */
function drawIcon(icon: Icon, color: string) {
  if (isValidElement(icon)) return icon;
  const Drawing = icon as Exclude<Icon, ReactElement>;
  return <Drawing width={24} height={24} color={color} />;
}

type Look = { text: string; backgroundColor?: string; borderColor?: string };

/**
 * The order of the checks is the order of precedence: disabled beats the type, and the type beats
 * the theme's colours for the mode. A disabled danger button thus looks like any other disabled
 * one.
 */
function getLook({ button, dark, typography }: Theme, mode: Mode, type?: Type, disabled?: boolean): Look {
  if (disabled) {
    // The label of a disabled button often says what is going on, so it has to be readable.
    if (!dark) return button[mode === 'text' ? 'outlined' : mode].disabled;
    // In the dark theme the grey goes to the background of a filled button, and to the border or
    // underline of the others.
    const text = colorsDark.grey600;
    return mode === 'contained'
      ? { backgroundColor: colorsDark.grey175, text }
      : { borderColor: colorsDark.grey175, text };
  }
  if (type === 'danger') {
    if (mode === 'contained') return { backgroundColor: palette.maroonFlush, text: palette.white };
    // Outlined and text buttons have no fill of their own, so the dark theme gets a rose in place
    // of the maroon that fills the contained button.
    const color = dark ? colorsDark.rose700 : palette.maroonFlush;
    return { borderColor: color, text: color };
  }
  if (type === 'secondary') {
    const color = typography.heading;
    if (mode === 'contained') {
      return { backgroundColor: dark ? palette.codGray80 : palette.lightTint, text: color };
    }
    // For the mode "text" this isn't a border: the styles use it as the colour of the underline.
    return { borderColor: color, text: color };
  }
  return button[mode];
}

type StyleChoice = Required<Pick<ButtonProps, 'mode' | 'size' | 'disabled'>> & Pick<ButtonProps, 'type'>;

/**
 * The border is drawn for the outlined mode only, though `getLook` may return its colour for
 * others. While loading, the content is made transparent instead of being removed, so it still
 * gives the button its width and height; the loader is positioned absolutely and lies on top
 * without taking up space. `flexShrink` lets a long label wrap beside its icon.
 */
const useStyles = makeStyles((theme, { mode, type, size, disabled }: StyleChoice) => {
  const { text, backgroundColor, borderColor } = getLook(theme, mode, type, disabled);
  const isSmall = size === 'small';
  return {
    button: {
      justifyContent: 'center',
      // The same height as in the second kit, so that buttons look alike on all screens.
      minHeight: isSmall ? 40 : 48,
      paddingHorizontal: theme.spacing(isSmall ? 2 : 3),
      paddingVertical: theme.spacing(1),
      borderRadius: 28,
      backgroundColor,
      ...(mode === 'outlined' && { borderWidth: 2, borderColor }),
    },
    content: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: theme.spacing(1),
    },
    hidden: { opacity: 0 },
    label: {
      flexShrink: 1,
      color: text,
      ...(mode === 'text' && {
        textDecorationLine: 'underline',
        textDecorationColor: borderColor,
      }),
    },
    loader: { position: 'absolute', alignSelf: 'center' },
  };
});
