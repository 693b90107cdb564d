/*
 * Draws a radio button by handing `Choice` a role, colours and a mark: a ring with a dot inside
 * while `checked`. These three come after the spread props, so a caller can't replace them.
 */
import { View } from 'react-native';
import { Choice, type ChoiceProps } from './Choice';
import { makeStyles } from './makeStyles';
import { useTheme } from './ThemeProvider';

export function RadioButton(props: ChoiceProps) {
  const { radioButton } = useTheme();
  const styles = useStyles();
  const { checked, disabled } = props;
  return (
    <Choice
      {...props}
      role="radio"
      colors={radioButton}
      mark={
        <View style={[styles.circle, disabled && styles.disabled]}>
          {checked && <View style={[styles.dot, disabled && styles.disabledDot]} />}
        </View>
      }
    />
  );
}

/**
 * The border leaves 20 points inside the ring, so the centred 12-point dot has 4 around it.
 */
const useStyles = makeStyles(({ radioButton }) => ({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderWidth: 2,
    borderRadius: 12,
    borderColor: radioButton.outline,
  },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: radioButton.checked.outline },
  disabled: { borderColor: radioButton.disabled.outline },
  disabledDot: { backgroundColor: radioButton.disabled.outline },
}));
