/*
 * Draws a round header button that switches the phone's torch and shows its state through icon,
 * colours and the checked state for screen readers. The state comes from the useFlashlight hook
 * and none is kept here, so the button follows what the hook reports.
 */
import { DynamicValue, makeDynamicStyles, Pressable } from '@/design-system/first';
import { TorchOffMediumIcon, TorchOnMediumIcon } from '@/design-system/icons';
import { colors, colorsDark } from '@/design-system/tokens';
import { useFlashlight } from './useFlashlight';

/** Lights up together with the torch. It is there for dark cupboards, so it has to be found in them. */
export function TorchIconButton() {
  const { isFlashlightOn, toggleFlashlight } = useFlashlight();
  const styles = useStyles();
  const Icon = isFlashlightOn ? TorchOnMediumIcon : TorchOffMediumIcon;
  return (
    <Pressable
      role="switch"
      aria-label="Torch"
      aria-checked={isFlashlightOn}
      style={[styles.button, isFlashlightOn && styles.on]}
      onPress={() => void toggleFlashlight(!isFlashlightOn)}
    >
      <Icon size={28} style={isFlashlightOn ? styles.iconOn : styles.icon} />
    </Pressable>
  );
}

/**
 * A radius of 22 is half of the 44 side, which makes the button a circle. The style called on is
 * applied after button, so only the background is replaced. The lit icon has one colour for both
 * themes, unlike the others.
 */
const useStyles = makeDynamicStyles(() => ({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: DynamicValue(colors.purple100, colorsDark.grey300),
  },
  on: { backgroundColor: DynamicValue(colors.gold300, colorsDark.gold700) },
  icon: { color: DynamicValue(colors.purple800, colorsDark.grey1000) },
  iconOn: { color: colors.purple1000 },
}));
