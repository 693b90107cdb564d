/*
 * Shows a code as a row of one-digit fields, while the caller holds the whole code as one string.
 * Text from a field goes through input, which merges it into that string, reports it with onChange
 * and moves the focus on. Backspace goes through erase and moves it back.
 */
import { useRef, useState } from 'react';
import {
  View,
  type StyleProp,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { DiscreteNumberItem } from './DiscreteNumberItem';
import { convertFormValueToItemValues, modifyInputValue, readDigits } from './digits';

type Props = Omit<TextInputProps, 'value' | 'onChange' | 'onChangeText' | 'onBlur' | 'onFocus' | 'style'> & {
  /** How many digits there are. */
  places: number;
  /**
   * Empty, or exactly as long as places: a field is drawn for each character.
   */
  value: string;
  onChange: (value: string) => void;
  /** The customer has left the code, and not only gone to another of its digits. */
  onBlur?: () => void;
  valid?: boolean;
  error?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
};

/** A code with a field for each digit. What is pasted into one of them fills them all. */
export function DiscreteNumberInput({
  places,
  value,
  onChange,
  onBlur,
  valid = false,
  error = false,
  testID,
  containerStyle,
  inputStyle,
  ...others
}: Props) {
  const fields = useRef<(TextInputInstance | null)[]>([]);
  const [focusedIndex, setFocusedIndex] = useState<number>();
  const [isTouched, setTouched] = useState(false);
  // A ref, because the old field's blur can arrive during focus(), before a render could show new
  // state.
  const isMovingFocus = useRef(false);
  const digits = convertFormValueToItemValues(value, places);

  const focus = (index: number) => {
    if (index < 0) return;
    if (index >= places) {
      // The code is complete, so the focus leaves it and onBlur can report that.
      fields.current[focusedIndex ?? 0]?.blur();
      return;
    }
    // False for the field already in focus: no focus event would follow to reset the flag, and the
    // next real blur would be swallowed.
    isMovingFocus.current = index !== focusedIndex;
    fields.current[index]?.focus();
  };
  const input = (index: number, text: string) => {
    const typed = readDigits(text).slice(0, places);
    if (!typed) return;
    // A phone may take the next key before the focus has moved on.
    const start = typed.length === places ? 0 : index;
    // With 1234, a 5 and 6 typed at index 3 give 12356, which the slice cuts to 1235.
    onChange(modifyInputValue(digits.join(''), start, typed).slice(0, places));
    focus(start + typed.length);
  };
  const erase = (index: number) => {
    // Writes a zero instead of removing the digit, so the later digits keep their places.
    onChange(modifyInputValue(digits.join(''), index, '0'));
    focus(index - 1);
  };

  return (
    <View role="group" style={[{ flexDirection: 'row', height: 57.75 }, containerStyle]}>
      {digits.map((digit, index) => (
        <DiscreteNumberItem
          key={index}
          {...others}
          aria-label={`Digit ${index + 1} of ${places}`}
          testID={testID && `${testID}_${index}`}
          inputRef={(field) => {
            fields.current[index] = field;
          }}
          value={digit}
          isInUse={focusedIndex !== undefined || isTouched}
          valid={valid}
          error={error}
          isLastItem={index === places - 1}
          onInput={(text) => input(index, text)}
          onErase={() => erase(index)}
          onFocus={() => {
            isMovingFocus.current = false;
            setFocusedIndex(index);
          }}
          onBlur={() => {
            if (isMovingFocus.current || focusedIndex !== index) return;
            setFocusedIndex(undefined);
            setTouched(true);
            onBlur?.();
          }}
          style={inputStyle}
        />
      ))}
    </View>
  );
}
