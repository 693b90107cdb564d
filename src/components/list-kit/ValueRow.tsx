import { TextRow, type TextRowProps } from '@/components/rows';
import { Loader } from '@/design-system/first';
import { spaceKey } from '@/design-system/keys';
import { Switch } from './Switch';

type ValueRowProps = Omit<TextRowProps, 'onPress'> & {
  /** Called by a press anywhere on the row. Without it, the row has no switch. */
  onPress?: () => void;
  checked?: boolean;
  switchDataTest?: string;
};

/** A setting that is on or off. To a screen reader the whole row is the switch. */
export function ValueRow({ onPress, checked = false, switchDataTest, isLoading, ...others }: ValueRowProps) {
  const control = isLoading ? (
    <Loader />
  ) : (
    onPress && (
      <Switch
        aria-hidden
        role={undefined}
        tabIndex={-1}
        size={30}
        checked={checked}
        disabled={others.disabled}
        data-test={switchDataTest}
        onPress={onPress}
      />
    )
  );
  return (
    <TextRow
      {...(onPress && { role: 'switch', 'aria-checked': checked, ...spaceKey })}
      aria-busy={isLoading}
      right={control}
      {...others}
      onPress={onPress}
    />
  );
}
