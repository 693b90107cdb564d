import { Loader, Switch } from '@/design-system/first';
import { spaceKey } from '@/design-system/keys';
import { TextRow, type TextRowProps } from './TextRow';

type ToggleRowProps = Omit<TextRowProps, 'onPress'> & {
  /** Called by a press anywhere on the row. Without it, the row has no switch. */
  onPress?: () => void;
  checked?: boolean;
  switchDataTest?: string;
};

/** A setting that is on or off. To a screen reader the whole row is the switch. */
export function ToggleRow({
  onPress,
  checked = false,
  switchDataTest,
  isLoading,
  ...others
}: ToggleRowProps) {
  const control = isLoading ? (
    <Loader />
  ) : (
    onPress && (
      <Switch
        aria-hidden
        role={undefined}
        tabIndex={-1}
        isChecked={checked}
        disabled={others.disabled}
        data-test={switchDataTest}
        onToggle={onPress}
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
