/*
 * Draws a text field in a box, with an optional label above and messages below. `error` and
 * `success` are reduced to one state, which picks the styles, the mark and the selection colour,
 * while focus is tracked here for the styles. The box and the field share one ref, so a press on
 * the box can focus the field. The caller owns the text and passes it with the other field props.
 */
import { useId, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import {
  Pressable,
  TextInput as TextField,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { TickMediumContainedIcon, WarningMediumContainedIcon } from '../icons';
import { gutter, type Gutter } from './gutter';
import { useTextInputStyles } from './textInputStyles';
import { useTheme } from './ThemeProvider';
import { Typography } from './Typography';

/**
 * `style` is taken out because here it belongs to the outermost view; `inputStyle` reaches the
 * field itself.
 */
type Props = Omit<TextInputProps, 'style' | 'onPress'> & {
  ref?: Ref<{ focus: () => void }>;
  label?: string;
  left?: ReactNode;
  /** Hidden while the mark of an error or success is shown. */
  right?: ReactNode;
  hint?: string;
  /** Shows the error state, and a text as its message. */
  error?: boolean | string;
  /** Shows the success state if there is no error, and a text as its message. */
  success?: boolean | string;
  disabled?: boolean;
  outlined?: boolean;
  gutterBottom?: Gutter;
  onPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Comes last in the field's styles, so it can override the least height of a multiline field,
   * which is 20 per line: 60 for three lines.
   */
  inputStyle?: StyleProp<TextStyle>;
  labelStyle?: StyleProp<TextStyle>;
  hintStyle?: StyleProp<TextStyle>;
  errorStyle?: StyleProp<TextStyle>;
  successStyle?: StyleProp<TextStyle>;
  'data-test'?: string;
};

/** A labelled text field. */
export function TextInput({
  ref,
  label,
  left,
  right,
  hint,
  error = false,
  success = false,
  disabled = false,
  outlined = false,
  gutterBottom,
  onPress,
  style,
  containerStyle,
  inputStyle,
  labelStyle,
  hintStyle,
  errorStyle,
  successStyle,
  'data-test': dataTest,
  ...field
}: Props) {
  const { input } = useTheme();
  const [focused, setFocused] = useState(false);
  // An error wins over success, and an empty text counts as neither. With `error` "Wrong" and
  // `success` "Right" the state is "error", yet both texts are drawn below.
  const state = error ? 'error' : success ? 'success' : undefined;
  const styles = useTextInputStyles({ state, focused, disabled, outlined, multiline: field.multiline });
  const textField = useRef<TextInputInstance>(null);
  // Ties the field to the view that holds its messages: the view has this id, and `describedBy`
  // points to it.
  const id = useId();
  // Reads the ref when it is called, not when it is created, so the handle below can keep the
  // first `focus` despite its empty dependency list.
  const focus = () => textField.current?.focus();
  // The caller's ref gets only `focus`, not the native field.
  useImperativeHandle(ref, () => ({ focus }), []);

  const end = state ? <StateIcon state={state} /> : right;
  return (
    <View style={[gutter(gutterBottom), containerStyle, style]}>
      {label && (
        <Typography variant="bodyHighlight" gutterBottom style={labelStyle}>
          {label}
        </Typography>
      )}
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={styles.box}
        onPress={(event) => {
          // The caller hears of the press first. This runs for a disabled field too, as the box
          // itself isn't disabled.
          onPress?.(event);
          focus();
        }}
      >
        {left && <View style={styles.left}>{left}</View>}
        <TextField
          testID={dataTest}
          aria-label={label}
          aria-invalid={state === 'error'}
          editable={!disabled}
          placeholderTextColor={input.placeholder.text}
          selectionColor={state ? input[state].text : input.line}
          underlineColorAndroid="transparent"
          {...field}
          {...describedBy(id, error || success || hint)}
          // Android doesn't hide a password that is typed with its keyboard for email addresses.
          keyboardType={field.secureTextEntry ? 'default' : field.keyboardType}
          inputMode={field.secureTextEntry ? undefined : field.inputMode}
          ref={textField}
          onPress={onPress}
          onFocus={(event) => {
            // These handlers come after the spread props and so replace the caller's, which is why
            // the caller's are called from here. Without that, a form would miss focus and blur.
            setFocused(true);
            field.onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            field.onBlur?.(event);
          }}
          style={[
            styles.field,
            field.multiline && { minHeight: 20 * (field.numberOfLines ?? 1) },
            inputStyle,
          ]}
        />
        {end && <View style={styles.right}>{end}</View>}
      </Pressable>
      <View nativeID={id}>
        {hint ? <Typography style={[styles.hint, hintStyle]}>{hint}</Typography> : null}
        <Message text={error} style={[styles.error, errorStyle]} />
        <Message text={success} style={[styles.success, successStyle]} />
      </View>
    </View>
  );
}

/** Makes screen readers read the message with its field. Browsers find it by its id, phones get the text itself. */
const describedBy = (id: string, message?: boolean | string): TextInputProps =>
  typeof message === 'string' && message !== ''
    ? ({ accessibilityHint: message, 'aria-describedby': id } as TextInputProps)
    : {};

/**
 * The titles give the mark a name, so that the state isn't told by colour alone.
 */
function StateIcon({ state }: { state: 'error' | 'success' }) {
  const { input } = useTheme();
  const color = input[state].text;
  return state === 'error' ? (
    <WarningMediumContainedIcon title="Error" color={color} />
  ) : (
    <TickMediumContainedIcon title="Correct" color={color} />
  );
}

/**
 * `true` sets the state without a text, so it draws nothing, as do `false` and an empty string.
 */
function Message({ text, style }: { text?: boolean | string; style: StyleProp<TextStyle> }) {
  if (!text || text === true) return null;
  return (
    <Typography aria-live="polite" style={style}>
      {text}
    </Typography>
  );
}
