import type { ComponentProps } from 'react';
import { Switch as FirstSwitch } from '@/design-system/first';

type Props = Omit<ComponentProps<typeof FirstSwitch>, 'isChecked'> & {
  checked?: boolean;
  isChecked?: boolean;
  onPress?: (isChecked: boolean) => void;
};

/** The design kit's switch, with the prop names that rows use. */
export const Switch = ({ checked = false, isChecked, onPress, onToggle = onPress, ...others }: Props) => (
  <FirstSwitch {...others} isChecked={isChecked || checked} onToggle={onToggle} />
);
