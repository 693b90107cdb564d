import { Platform } from 'react-native';
import type { basePresets } from './basePresets';
import * as brand from './BrandColors';
import type { defaultPresets } from './defaultPresets';

export type LegacyTheme = ReturnType<typeof defaultPresets> & ReturnType<typeof basePresets>;

export const everyBorder = (borderColor: string) => ({
  borderTopColor: borderColor,
  borderRightColor: borderColor,
  borderBottomColor: borderColor,
  borderLeftColor: borderColor,
});

const everyBorderWidth = (width: number) => ({
  borderTopWidth: width,
  borderRightWidth: width,
  borderBottomWidth: width,
  borderLeftWidth: width,
});

const roundedAbove = (radius: number | undefined) => ({
  borderTopLeftRadius: radius,
  borderTopRightRadius: radius,
  borderBottomLeftRadius: 0,
  borderBottomRightRadius: 0,
});

const isIos = Platform.OS === 'ios';

export const baseComponents = {
  BasicTextInput: {
    styles: ({ border, color, input, typography }: LegacyTheme) => ({
      default: {
        color: typography.color.paragraph,
        paddingVertical: Platform.OS === 'android' ? 10 : 18,
        paddingHorizontal: 14,
        fontSize: 15,
        fontFamily: typography.fontFamily.regular,
        ...everyBorderWidth(border.size.regular),
        ...roundedAbove(border.radius.medium),
        borderTopColor: color.normal[5],
        borderLeftColor: color.normal[5],
        borderRightColor: color.normal[5],
        borderBottomColor: input.color.normal,
      },
      active: everyBorder(input.color.focus),
    }),
  },
  ClearableTextInput: {
    styles: ({ border, input }: LegacyTheme) => ({
      groupDefault: { ...everyBorderWidth(2), ...roundedAbove(border.radius.base) },
      groupActive: everyBorder(input.color.focus),
      clearButton: { wrapper: { ...everyBorderWidth(0), paddingRight: 0 } },
    }),
  },
  Button: {
    variables: { defaultSize: 17, paddingVerticalRatio: 0.9, iconScale: 1.4 },
    styles: ({ color, typography }: LegacyTheme) => ({
      container: {
        touchOpacity: 0.6,
        outlineDefault: { borderColor: color.secondary[5], borderWidth: 2 },
        outlineDangerDefault: { borderColor: brand.MAROON_FLUSH },
        solidDisabled: { backgroundColor: brand.LIGHT_GRAY },
        outlineDisabled: { color: '#B8B8B8' },
        textDisabled: { color: brand.DARK_GRAY },
      },
      title: {
        default: isIos ? { marginTop: -1 } : {},
        solidDefault: {
          color: color.backdrop[5],
          fontFamily: typography.fontFamily.semibold,
          fontWeight: typography.fontWeight.semibold,
        },
        solidDisabled: { color: brand.BRAND_GRAY[2] },
        outlineDefault: { fontWeight: typography.fontWeight.semibold },
        outlinePrimaryDefault: { color: typography.color.paragraph },
        outlineSecondaryDefault: { color: typography.color.paragraph },
        outlineDangerDefault: { color: brand.MAROON_FLUSH },
      },
      icon: {
        touchOpacity: 0.6,
        default: isIos ? { marginBottom: -2 } : {},
        solidDefault: { color: color.backdrop[5] },
        outlinePrimaryDefault: { color: color.secondary[5] },
      },
    }),
  },
  ChoiceGroup: {
    styles: ({ spacing }: LegacyTheme) => ({ item: { marginVertical: spacing.small } }),
  },
  Section: { styles: { title: { fontSize: 8 } } },
};
