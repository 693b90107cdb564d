import { IconButton } from '@/design-system/first';
import { TorchOffMediumIcon, TorchOnMediumIcon } from '@/design-system/icons';
import { spaceKey } from '@/design-system/keys';
import { useFlashlight } from './useFlashlight';

export function TorchIconButton() {
  const { isFlashlightOn, toggleFlashlight } = useFlashlight();
  return (
    <IconButton
      icon={isFlashlightOn ? TorchOnMediumIcon : TorchOffMediumIcon}
      label="Torch"
      role="switch"
      aria-checked={isFlashlightOn}
      {...spaceKey}
      onPress={() => void toggleFlashlight(!isFlashlightOn)}
    />
  );
}
