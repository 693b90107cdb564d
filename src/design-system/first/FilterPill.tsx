/*
 * Draws a pill-shaped radio button from the caller's label and icon. `active` goes two ways: to
 * `aria-checked` for screen readers and to the styles for the colours. The pill keeps no state of
 * its own, so a press only calls the caller's `onPress`.
 */
import type { ComponentProps, ReactElement } from 'react';
import { spaceKey } from '../keys';
import { makeStyles } from './makeStyles';
import { Pressable } from './Pressable';
import { Typography } from './Typography';

type Props = Omit<ComponentProps<typeof Pressable>, 'children'> & {
  label: string;
  active?: boolean;
  icon?: ReactElement;
};

/** A filter, one of which is chosen. Its group has the role "radiogroup". */
export function FilterPill({ label, active = false, icon, style, ...others }: Props) {
  // `ripple` is no style of a view: its colour is read below for Android's press effect. The
  // caller's props are spread after the defaults, so a passed `disabled` or `hitSlop` wins.
  const styles = useStyles({ active });
  return (
    <Pressable
      disabled={!others.onPress}
      role="radio"
      aria-checked={active}
      hitSlop={4}
      android_ripple={{ color: styles.ripple.color }}
      {...spaceKey}
      {...others}
      style={[styles.pill, style]}
    >
      {icon}
      <Typography style={styles.label}>{label}</Typography>
    </Pressable>
  );
}

const useStyles = makeStyles(({ pill, spacing }, { active }: { active: boolean }) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    overflow: 'hidden',
    minWidth: spacing(4),
    // A fixed height would cut off large type.
    minHeight: spacing(5),
    paddingHorizontal: spacing(2),
    borderRadius: 100,
    borderWidth: 1.5,
    borderColor: pill.border,
    backgroundColor: active ? pill.active.background : pill.background,
  },
  label: { fontFamily: 'WorkSans-Medium', color: active ? pill.active.label : pill.label },
  ripple: { color: pill.active.background },
}));
