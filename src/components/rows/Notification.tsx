/*
 * Draws a navigation row as a tinted box whose border, background, pressed colour and chevron
 * depend on the notification type and the colour mode. The type selects a light and dark pair of
 * colours, and the mode selects one of the two. Styles from the caller come last in each list and
 * so win.
 */
import { DynamicValue, makeDynamicStyles, useDarkMode } from '@/design-system/first';
import { colors, colorsCommon, colorsDark } from '@/design-system/tokens';
import { NavigateRow, type NavigateRowProps } from './NavigateRow';

export const TYPE = {
  INFORMATION: 'INFORMATION',
  SUCCESS: 'SUCCESS',
  WARNING: 'WARNING',
  ERROR: 'ERROR',
  ROW: 'ROW',
  EMPTY: 'EMPTY',
} as const;

export type NotificationType = (typeof TYPE)[keyof typeof TYPE];

/**
 * `ROW` and `EMPTY` have no entry. Their colour is undefined, so the box gets no tint, and the
 * pressed colour falls back to cyan.
 */
const typeColors: { [Type in NotificationType]?: DynamicValue<string> } = {
  INFORMATION: DynamicValue(colorsDark.cyan500, colorsDark.pink700),
  SUCCESS: DynamicValue(colorsDark.green500, colorsDark.apple300),
  WARNING: DynamicValue(colors.gold300, colors.gold300),
  ERROR: DynamicValue(colors.rose700, colors.rose700),
};

function getChevronColor(isDark: boolean, type: NotificationType) {
  if (isDark) return colorsCommon.brandWhite;
  if (type === TYPE.WARNING) return colors.gold300;
  return type === TYPE.ERROR ? colors.red600 : colors.cyan600;
}

/** A row in a box, coloured by the type of the notification. */
export function Notification({
  type,
  style,
  titleStyle,
  subtitleStyle,
  ...others
}: NavigateRowProps & { type: NotificationType }) {
  const isDark = useDarkMode();
  const styles = useStyles();
  const color = typeColors[type]?.[isDark ? 'dark' : 'light'];
  // The two characters added to a colour are its alpha in hex: `20` is 32/255, about 13%, and `1A`
  // is 26/255, about 10%. This needs colours in the six-digit hex form.
  return (
    <NavigateRow
      underlayColor={`${color ?? colorsDark.cyan500}20`}
      chevronStyle={{ color: getChevronColor(isDark, type) }}
      {...others}
      style={[
        styles.box,
        type === TYPE.EMPTY && styles.empty,
        color !== undefined && { borderColor: color, backgroundColor: `${color}1A` },
        style,
      ]}
      titleStyle={[styles.text, titleStyle]}
      subtitleStyle={[styles.text, subtitleStyle]}
    />
  );
}

const useStyles = makeDynamicStyles(({ spacing }) => ({
  box: { borderWidth: 2, borderRadius: 16, paddingVertical: spacing(2) },
  empty: { borderColor: 'transparent', backgroundColor: 'transparent' },
  text: {
    fontSize: 16,
    lineHeight: 24,
    color: DynamicValue(colorsCommon.brandMidnight, colorsCommon.brandWhite),
  },
}));
