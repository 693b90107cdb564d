import { everyBorder, type LegacyTheme } from './baseComponents';
import * as brand from './BrandColors';

const sideBorders = (borderColor: string) => ({
  borderTopColor: borderColor,
  borderLeftColor: borderColor,
  borderRightColor: borderColor,
});

export const darkComponents = {
  withLabel: {
    styles: ({ typography }: LegacyTheme) => ({
      labelText: { default: { color: typography.color.paragraph } },
    }),
  },
  Switch: {
    styles: ({ color }: LegacyTheme) => ({
      thumb: {
        checkedActive: { backgroundColor: color.normal[0] },
        uncheckedActive: { backgroundColor: color.normal[0] },
      },
      track: {
        checkedActive: { backgroundColor: color.secondary[5] },
        uncheckedActive: { backgroundColor: brand.GRAY },
      },
    }),
  },
  BasicTextInput: {
    styles: ({ canvas, input }: LegacyTheme) => ({
      default: {
        backgroundColor: canvas.background,
        ...everyBorder(canvas.background),
        borderBottomColor: input.color.normal,
      },
    }),
  },
  ClearableTextInput: {
    styles: ({ canvas }: LegacyTheme) => ({
      groupDefault: {
        backgroundColor: canvas.background,
        borderColor: canvas.background,
        ...sideBorders(canvas.background),
      },
    }),
  },
  NumberInput: {
    styles: ({ canvas }: LegacyTheme) => ({
      groupDefault: { backgroundColor: canvas.background, ...sideBorders(canvas.background) },
    }),
  },
  ErrorDisplay: {
    styles: ({ typography }: LegacyTheme) => ({
      label: { color: typography.color.title },
      errorDescription: { color: typography.color.paragraph },
    }),
  },
  Button: {
    styles: {
      container: { solidDisabled: { opacity: 0.5 }, outlineDangerDefault: { borderColor: brand.ROSE } },
      title: { solidDisabled: { color: brand.BLACK }, outlineDangerDefault: { color: brand.ROSE } },
    },
  },
  WebLink: { styles: ({ color }: LegacyTheme) => ({ default: { color: color.secondary[5] } }) },
};
