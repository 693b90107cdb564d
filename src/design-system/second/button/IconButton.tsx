/*
 * Draws a circle with one icon in it, in the same colour schemes as the button with text. The size
 * variant sets the side of the circle and also hands the icon its size through `_icon`, while the
 * scheme hands it its colour. A new size therefore needs both values.
 */
import { Icon } from '../components/Icon';
import { type PressableProps, StyledPressable } from '../kit/StyledPressable';
import { createStyleTheme, type Drawing, type ThemeProps } from '../kit/styleTheme';
import { colorSchemes, meetingSchemes } from './schemes';

const icon = { w: 24, h: 24 };

/**
 * The equal width and height of each size, with the `$full` radius, make the circle. The empty
 * `solid` and `inverted` entries add no style themselves: they are the names that the entries of
 * `meetingSchemes` match on.
 */
export const iconButtonTheme = createStyleTheme({
  alignItems: 'center',
  justifyContent: 'center',
  rounded: '$full',
  variants: {
    colorScheme: colorSchemes,
    variant: {
      solid: {},
      outline: { bg: 'transparent', borderWidth: 2 },
      ghost: { bg: 'transparent', borderWidth: 0 },
    },
    size: {
      'x-small': { w: 24, h: 24, _icon: { w: 16, h: 16 } },
      small: { w: 32, h: 32, _icon: icon },
      medium: { w: 48, h: 48, _icon: icon },
      large: { w: 56, h: 56, _icon: icon },
    },
    inverted: { true: {}, false: {} },
  },
  compoundVariants: meetingSchemes,
  defaultProps: { size: 'medium', variant: 'solid', colorScheme: 'cyan' },
});

type IconButtonProps = Omit<PressableProps, 'children'> &
  ThemeProps<typeof iconButtonTheme> & {
    /**
     * Only a drawing is accepted here, not a finished element, so the button stays in control of
     * its size and colour.
     */
    icon: Drawing;
    /** The name of the button for screen readers, since it has no text. */
    accessibilityLabel: string;
  };

/** A round button that holds only an icon. */
export function IconButton({ icon, ...props }: IconButtonProps) {
  return (
    <StyledPressable role="button" {...props} theme={iconButtonTheme}>
      <Icon as={icon} />
    </StyledPressable>
  );
}
