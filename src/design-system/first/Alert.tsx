/*
 * Draws a notice whose variant picks both the icon and the colours from the theme. The same
 * content goes into a plain view or, if there is something to press, into a button.
 */
import type { ReactElement, ReactNode } from 'react';
import { View, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '../tokens';
import {
  InformationMediumContainedIcon,
  TickMediumContainedIcon,
  WarningMediumContainedIcon,
} from '../icons';
import { makeStyles } from './makeStyles';
import { Pressable } from './Pressable';
import type { Theme } from './theme';
import { Typography } from './Typography';

type Variant = keyof Theme['alert'];

type Props = {
  children: ReactNode;
  variant?: Variant;
  /** True shows the variant's own icon. */
  icon?: true | ReactElement;
  /** Makes the whole notice a button. */
  onPress?: PressableProps['onPress'];
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * Needs an entry for each variant of the theme, since `icons[variant]` is looked up without a
 * fallback. Errors and warnings share a drawing and differ by colour alone.
 */
const icons = {
  error: WarningMediumContainedIcon,
  info: InformationMediumContainedIcon,
  success: TickMediumContainedIcon,
  warning: WarningMediumContainedIcon,
};

/** A notice in a coloured box. */
export function Alert({ children, variant = 'info', icon, onPress, style, testID }: Props) {
  const styles = useStyles({ variant });
  const Icon = icons[variant];
  // A string is wrapped in `Typography`, and gets the role "alert" if the variant is an error.
  // Other children are drawn as they are, so they have to bring their own text elements and role.
  // Likewise, an icon passed as an element keeps its own colour.
  const content = (
    <>
      {icon === true ? <Icon color={styles.icon.color} /> : icon}
      <View style={styles.content}>
        {typeof children === 'string' ? (
          <Typography role={variant === 'error' ? 'alert' : undefined}>{children}</Typography>
        ) : (
          children
        )}
      </View>
    </>
  );
  // The caller's style comes last, so it can override the box, for example its padding.
  const props = { testID, style: [styles.box, style] };
  return onPress ? (
    <Pressable {...props} onPress={onPress}>
      {content}
    </Pressable>
  ) : (
    <View {...props}>{content}</View>
  );
}

/**
 * The outline and background come straight from the theme's variant; the icon's colour has one
 * exception, which applies to warnings in the light theme.
 */
const useStyles = makeStyles((theme, { variant }: { variant: Variant }) => {
  const { background, icon, outline } = theme.alert[variant];
  return {
    box: {
      flexDirection: 'row',
      // The same gap as in the second kit.
      gap: 8,
      padding: 12,
      borderWidth: 1,
      borderRadius: 8,
      borderColor: outline,
      backgroundColor: background,
    },
    content: { flex: 1 },
    // Gold can't be seen on its own pale tint.
    icon: { color: variant === 'warning' && !theme.dark ? colors.gold600 : icon },
  };
});
