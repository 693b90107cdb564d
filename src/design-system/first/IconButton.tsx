/*
 * Draws a 24-point icon in a button with 10 points of padding on each side, which makes an area of
 * 44 by 44. The icon takes another theme colour while it is pressed.
 */
import type { ComponentType } from 'react';
import { Pressable, type PressableProps } from 'react-native';
import { useTheme } from './ThemeProvider';

type Props = Omit<PressableProps, 'children' | 'style'> & {
  icon: ComponentType<{ width: number; height: number; color: string }>;
  /** The name of the button for screen readers. */
  label: string;
};

export function IconButton({ icon: Icon, label, ...others }: Props) {
  const colors = useTheme().iconButton;
  return (
    <Pressable role="button" aria-label={label} {...others} style={{ padding: 10 }}>
      {({ pressed }) => <Icon width={24} height={24} color={pressed ? colors.iconPressed : colors.icon} />}
    </Pressable>
  );
}
