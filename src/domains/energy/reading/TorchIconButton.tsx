import { IconButton } from '@/design-system/first';
import { TorchOffMediumIcon, TorchOnMediumIcon } from '@/design-system/icons';
import { useFlashlight } from './useFlashlight';

export function TorchIconButton() {
  const { isFlashlightOn, toggleFlashlight } = useFlashlight();
  return (
    <IconButton
      icon={isFlashlightOn ? TorchOnMediumIcon : TorchOffMediumIcon}
      label="Torch"
      aria-pressed={isFlashlightOn}
      onPress={() => void toggleFlashlight(!isFlashlightOn)}
    />
  );
}
