/*
 * Draws one digit of a code and passes its events to the parent, which holds the value. The field
 * keeps only its own focus as state: with the focus it has an empty value and shows the digit as a
 * placeholder, so the text reported to onInput is only what was just entered. Without the focus it
 * shows the digit as its value.
 */
import { useState, type Ref } from 'react';
import { TextInput, type TextInputInstance, type TextInputProps } from 'react-native';
import { DynamicValue, makeDynamicStyles } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';

type Props = Omit<TextInputProps, 'onFocus' | 'onBlur'> & {
  /**
   * Lets the parent focus and blur the field.
   */
  inputRef: Ref<TextInputInstance>;
  value: string;
  /** The customer is in the code, or has been. Until then its zeros are pale. */
  isInUse: boolean;
  valid: boolean;
  error: boolean;
  isLastItem: boolean;
  /**
   * Gets the raw text, which may hold several characters or none that is a digit. The parent
   * filters it.
   */
  onInput: (text: string) => void;
  onErase: () => void;
  onFocus: () => void;
  onBlur: () => void;
};

/** One digit. While it has the focus, it is empty, so that the next key takes its place. */
export function DiscreteNumberItem({
  inputRef,
  value,
  isInUse,
  valid,
  error,
  isLastItem,
  onInput,
  onErase,
  onFocus,
  onBlur,
  caretHidden = true,
  style,
  ...others
}: Props) {
  const styles = useStyles();
  const [isFocused, setFocused] = useState(false);
  return (
    <TextInput
      {...others}
      ref={inputRef}
      value={isFocused ? '' : value}
      placeholder={value}
      placeholderTextColor={styles.placeholder.color}
      keyboardType="number-pad"
      inputMode="numeric"
      caretHidden={caretHidden}
      // The box doesn't grow with it.
      maxFontSizeMultiplier={1.3}
      aria-invalid={error}
      onChangeText={onInput}
      onKeyPress={({ nativeEvent }) => {
        // A focused field is already empty, so Backspace changes no text and onChangeText can't
        // report it.
        if (nativeEvent.key === 'Backspace') onErase();
      }}
      onFocus={() => {
        // Focus is kept here as well as in the parent, since it decides between value and
        // placeholder and adds the focus border.
        setFocused(true);
        onFocus();
      }}
      onBlur={() => {
        setFocused(false);
        onBlur();
      }}
      style={[
        styles.box,
        isLastItem && styles.last,
        isInUse && styles.inUse,
        valid && styles.valid,
        error && styles.error,
        isFocused && styles.focused,
        style,
      ]}
    />
  );
}

/**
 * The order in which the component applies these matters, as later styles win: a focused field
 * with an error has the cyan border but keeps the rose text.
 */
const useStyles = makeDynamicStyles((theme) => ({
  box: {
    flex: 1,
    minWidth: 0,
    maxWidth: 50,
    height: 52,
    marginRight: theme.spacing(1),
    padding: 0,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: DynamicValue(colors.purple100, colorsDark.grey500),
    textAlign: 'center',
    fontFamily: 'WorkSans-SemiBold',
    fontWeight: '600',
    fontSize: 28,
    color: DynamicValue(colors.grey500, colorsDark.grey500),
    // The border shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  last: { marginRight: 0 },
  inUse: { color: DynamicValue(colors.grey800, colorsDark.grey1000) },
  placeholder: { color: DynamicValue(colors.grey500, colorsDark.grey500) },
  valid: {
    borderColor: DynamicValue(colors.green500, colorsDark.apple600),
    color: DynamicValue(colors.green500, colorsDark.apple600),
  },
  error: {
    borderColor: DynamicValue(colors.rose700, colorsDark.rose600),
    color: DynamicValue(colors.rose700, colorsDark.rose600),
  },
  focused: { borderColor: DynamicValue(colors.cyan500, colorsDark.cyan700) },
}));
