/*
 * Draws a square mark with a tick and leaves the label, the press and the layout to `Choice`. It
 * keeps no state: the caller passes `checked` and has to change it when pressed.
 */
import { View } from 'react-native';
import { TickSmallIcon } from '../icons';
import { Choice, type ChoiceProps } from './Choice';
import { makeStyles } from './makeStyles';
import { useTheme } from './ThemeProvider';

/**
 * The role and colours come after the caller's props, so these can't replace them.
 */
export function Checkbox(props: ChoiceProps) {
  const { checkbox } = useTheme();
  const styles = useStyles();
  const { checked, disabled } = props;
  return (
    <Choice
      {...props}
      role="checkbox"
      colors={checkbox}
      mark={
        <View style={[styles.box, checked && styles.checked, disabled && styles.disabled]}>
          {checked && <TickSmallIcon color={checkbox.icon} />}
        </View>
      }
    />
  );
}

/**
 * In the mark's style list, `disabled` comes after `checked`. A box that is both keeps its checked
 * fill, but takes the disabled outline and is faded to 0.4.
 */
const useStyles = makeStyles(({ checkbox }) => ({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderWidth: 2,
    borderRadius: 6,
    borderColor: checkbox.outline,
  },
  checked: { borderColor: checkbox.checked.outline, backgroundColor: checkbox.checked.outline },
  disabled: { opacity: 0.4, borderColor: checkbox.disabled.outline },
}));
