/*
 * Draws the label of a choice with the look of ordinary text and a paler colour when disabled. The
 * `_text` part of the surrounding control comes first and the label's own props win over it. The
 * control's state is passed on, since the label has none itself.
 */
import { useContext } from 'react';
import { Text as NativeText } from 'react-native';
import { type TextProps, textTheme } from '../components/Text';
import { OwnerContext } from '../kit/parts';
import { createStyleTheme } from '../kit/styleTheme';
import { useStyled } from '../kit/useStyled';

/**
 * A key set here replaces the whole key of `textTheme`, so `_dark` has to repeat the ordinary
 * colour beside the disabled one. `userSelect` keeps presses from selecting the label.
 */
export const choiceLabelTheme = createStyleTheme({
  ...textTheme,
  lineHeight: 24,
  userSelect: 'none',
  flexShrink: 1,
  ':disabled': { color: '$grey400' },
  _dark: { color: '$darkGrey1000', ':disabled': { color: '$darkGrey400' } },
});

/** The text of a checkbox or radio button. */
export function ChoiceLabel(props: TextProps) {
  const { parts, state } = useContext(OwnerContext);
  return <NativeText {...useStyled(choiceLabelTheme, { ...parts['_text'], ...props }, state)} />;
}
