/*
 * Builds the common text row on `RowTemplate`: an icon at the left, title and subtitle in the
 * middle with an optional badge, and a spinner or the caller's content at the right. Other rows
 * build on it by filling `right` and passing their props through.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { useTheme } from '@/design-system/first';
import { Box, HStack, Text } from '@/design-system/second';
import { colors, colorsCommon } from '@/design-system/tokens';
import { ThemedIcon, type RowIcon } from './ThemedIcon';
import { RowLoader } from './RowLoader';
import { RowTemplate, type RowTemplateProps } from './RowTemplate';

export type TextRowProps = RowTemplateProps & {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  subtitle?: ReactNode;
  subtitleStyle?: StyleProp<TextStyle>;
  /** Stands beside the texts, or below them if there is no room. */
  badge?: ReactNode;
  icon?: RowIcon;
  iconStyle?: StyleProp<TextStyle>;
  /** Shows a spinner at the right, in place of `right`. */
  isLoading?: boolean;
};

export function TextRow({
  title,
  titleStyle,
  subtitle,
  subtitleStyle,
  badge,
  icon,
  iconStyle,
  isLoading,
  right,
  children,
  ...others
}: TextRowProps) {
  // Shared by the title and the icon. `titleStyle` and `iconStyle` follow it in their lists, so
  // either can replace it.
  const color = useTheme().dark ? colorsCommon.brandWhite : colors.purple800;
  // Built once, since the texts stand either alone or beside a badge. An empty title or subtitle
  // leaves no element behind.
  const texts = (
    <>
      {title ? (
        <Text highlight testID="title" style={[{ color }, titleStyle]}>
          {title}
        </Text>
      ) : null}
      {subtitle ? (
        <Text size="sm" lineHeight="$sm" testID="subtitle" style={subtitleStyle}>
          {subtitle}
        </Text>
      ) : null}
    </>
  );
  // `right` comes after `others`, so the spinner wins over whatever the caller gives while the row
  // loads.
  return (
    <RowTemplate
      aria-busy={isLoading}
      // Screen readers read the row as a whole, unless it may hold controls.
      accessible={others.onPress || right || children ? undefined : true}
      left={icon && <ThemedIcon icon={icon} style={[{ color }, iconStyle]} />}
      {...others}
      right={isLoading ? <RowLoader /> : right}
    >
      {badge ? (
        <HStack flexWrap="wrap" alignItems="center" justifyContent="space-between" gap="$2">
          <Box flexShrink={1}>{texts}</Box>
          <Box>{badge}</Box>
        </HStack>
      ) : (
        texts
      )}
      {children}
    </RowTemplate>
  );
}
