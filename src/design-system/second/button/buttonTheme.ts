import { createStyleTheme } from '../kit/styleTheme';
import { colorSchemes, meetingSchemes } from './schemes';

export const buttonTheme = createStyleTheme({
  rounded: '$full',
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: '$2',
  _icon: { w: 16, h: 16 },
  // A single line takes 16 points of the height. The larger line height shows when the label wraps.
  _text: { fontWeight: '$medium', lineHeight: 20, my: -2, textAlign: 'center', flexShrink: 1 },
  variants: {
    colorScheme: colorSchemes,
    variant: {
      solid: {},
      outline: { bg: 'transparent', borderWidth: 2 },
      ghost: { bg: 'transparent', borderWidth: 0, _text: { fontWeight: '$semibold' } },
    },
    size: {
      small: { py: '$2', px: '$3', minHeight: 32 },
      medium: { py: '$4', px: '$6', minHeight: 48 },
      large: { py: '$5', px: '$6', minHeight: 56 },
    },
    inverted: { true: {}, false: {} },
  },
  compoundVariants: [
    // Less padding, since the border adds to the height.
    { variant: 'outline', size: 'small', value: { py: '$1' } },
    { variant: 'outline', size: 'medium', value: { py: '$3' } },
    { variant: 'outline', size: 'large', value: { py: '$4' } },
    ...meetingSchemes,
  ],
  defaultProps: { size: 'medium', variant: 'solid', colorScheme: 'cyan', inverted: false },
});
