import { colors as tokens, colorsDark } from '../tokens';
import { makeStyles } from './makeStyles';
import { brand, palette } from './palette';
import type { Theme } from './theme';

type State = {
  state?: 'error' | 'success';
  focused: boolean;
  disabled: boolean;
  outlined: boolean;
  multiline?: boolean;
};

function getBorder({ colors, dark, input }: Theme, { state, focused, disabled, outlined }: State) {
  if (disabled)
    return { borderColor: input.disabled.outline, borderBottomColor: input.disabled.outlineBottom };
  if (state) return { borderColor: input[state].outline, borderBottomColor: input[state].outline };
  if (focused) {
    // Only the border shows which field has the focus, and the accent colour is too pale for that on white.
    const color = dark ? colors.accent : tokens.cyan600;
    return { borderColor: color, borderBottomColor: color };
  }
  return { borderColor: outlined ? input.line : input.outline, borderBottomColor: input.line };
}

export const useTextInputStyles = makeStyles((theme, state: State) => {
  const { input, roundness, spacing, typography } = theme;
  const message = { marginTop: spacing(1) };
  return {
    // Text needs more contrast than a border. Where the colour of a state is too pale, a similar one is used.
    hint: { ...message, color: theme.dark ? input.placeholder.text : input.hint.text },
    error: { ...message, color: theme.dark ? colorsDark.rose700 : brand.messaging.alert },
    success: { ...message, color: theme.dark ? palette.apple : input.success.text },
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      padding: spacing(2),
      borderWidth: 2,
      borderTopLeftRadius: roundness,
      borderTopRightRadius: roundness,
      backgroundColor: state.disabled ? input.disabled.background : input.background,
      ...getBorder(theme, state),
    },
    left: { marginRight: spacing(1) },
    right: { marginLeft: spacing(1) },
    field: {
      flex: 1,
      minWidth: 0,
      minHeight: 24,
      margin: 0,
      paddingVertical: 0,
      borderWidth: 0,
      // The box shows the focus, so the field needs no ring.
      outlineStyle: 'solid',
      outlineWidth: 0,
      fontFamily: 'WorkSans-Regular',
      fontSize: 16,
      color: typography.body,
      textAlignVertical: state.multiline ? 'top' : 'center',
    },
  };
});
