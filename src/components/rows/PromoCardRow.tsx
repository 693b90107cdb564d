/*
 * Lays out a promotion with its texts in the middle of a row and a picture at the right. Texts
 * that are missing or empty are left out. `others` is spread after the defaults, so a caller's
 * `right` or `middleStyle` replaces them.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { ColorfulHeading } from '@/components/display';
import { Image, Text } from '@/design-system/second';
import { ThemedIcon, type RowIcon } from './ThemedIcon';
import { RowTemplate, type RowTemplateProps } from './RowTemplate';

type PromoCardRowProps = RowTemplateProps & {
  title?: string;
  subtitle?: string;
  /** The call to action. */
  cta?: string;
  /** The address of a picture, or an icon. */
  icon?: string | RowIcon;
  iconStyle?: StyleProp<TextStyle>;
};

export function PromoCardRow({ title, subtitle, cta, icon, iconStyle, ...others }: PromoCardRowProps) {
  return (
    <RowTemplate
      right={icon && <Picture icon={icon} style={iconStyle} />}
      middleStyle={{ marginRight: 8 }}
      {...others}
    >
      {title ? <ColorfulHeading size="h5">{title}</ColorfulHeading> : null}
      {subtitle ? <Text>{subtitle}</Text> : null}
      {cta ? (
        <Text bold mt="$2">
          {cta}
        </Text>
      ) : null}
    </RowTemplate>
  );
}

function Picture({ icon, style }: { icon: string | RowIcon; style?: StyleProp<TextStyle> }) {
  // The type alone decides: a string is loaded as an image address, and everything else is drawn
  // as a themed icon.
  if (typeof icon !== 'string') return <ThemedIcon icon={icon} style={style} />;
  return <Image source={{ uri: icon }} alt="" w="$24" h="$24" resizeMode="contain" style={style as object} />;
}
