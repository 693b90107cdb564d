/*
 * Draws a short label on a tinted, rounded background. Variant and colour together pick one pair
 * of background and text colours from the theme, grey on light unless the caller says otherwise.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { makeStyles } from './makeStyles';
import type { Theme } from './theme';
import { Typography } from './Typography';

/**
 * The colour names are taken from the light variant, so the other variants need the same names for
 * the lookup by both keys to work.
 */
type Look = { color?: keyof Theme['badge']['light']; variant?: keyof Theme['badge'] };

/** A label of a word or two, such as the state of a row. */
export function Badge({ color = 'grey', variant = 'light', children }: Look & { children: ReactNode }) {
  const styles = useStyles({ color, variant });
  return (
    <View style={styles.badge}>
      <Typography variant="smallHighlight" style={styles.label}>
        {children}
      </Typography>
    </View>
  );
}

/**
 * "flex-start" keeps the badge as wide as its label, where a column would stretch it.
 */
const useStyles = makeStyles(({ badge, spacing }, { color, variant }: Required<Look>) => ({
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: spacing(1),
    paddingVertical: spacing(0.5),
    borderRadius: spacing(1),
    backgroundColor: badge[variant][color].backgroundColor,
  },
  label: { color: badge[variant][color].textColor },
}));
