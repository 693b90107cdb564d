import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { SecureAccessType } from '@/core/session/state/appPreferences';
import { FaceIcon, FingerprintIcon, type IconProps, PinIcon } from '@/design-system/icons';
import { useColorModeValue } from '@/design-system/mode/colorMode';
import { colors, colorsDark } from '@/design-system/tokens';

const pictures: Record<SecureAccessType, ComponentType<IconProps>> = {
  [SecureAccessType.FACE_ID]: FaceIcon,
  [SecureAccessType.TOUCH_ID]: FingerprintIcon,
  [SecureAccessType.FINGERPRINT]: FingerprintIcon,
  [SecureAccessType.PIN]: PinIcon,
};

/** The icon for one way to unlock the phone. */
export function BiometricsIcon({ type, ...props }: IconProps & { type: SecureAccessType; size: number }) {
  const Picture = pictures[type];
  const color = useColorModeValue() === 'dark' ? colorsDark.purple700 : colors.purple800;
  return <Picture color={color} {...props} />;
}

/** The same icon in a round frame. */
export function Icon({ type }: { type: SecureAccessType }) {
  const backgroundColor = useColorModeValue() === 'dark' ? colorsDark.purple100 : colors.purple75;
  return (
    <View style={[styles.frame, { backgroundColor }]}>
      <BiometricsIcon type={type} size={86} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: 172, height: 172, borderRadius: 86, alignItems: 'center', justifyContent: 'center' },
});
