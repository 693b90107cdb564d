/*
 * Draws a person as a radio button in a bordered card, and groups such cards under one label. The
 * component holds no state: the caller decides which choice is checked and reacts to onPress.
 * Extra content appears inside the card but outside the radio button, and only while the choice is
 * checked, so a caller may pass the same children to all its choices.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { makeStyles, RadioButton, Typography } from '@/design-system/first';

type Props = {
  testID: string;
  name: string;
  /**
   * Without a date the label has just the name, and the radio button is aligned to the top instead
   * of the centre.
   */
  dateOfBirth?: string;
  checked: boolean;
  onPress: () => void;
  /** Shown below the selected choice, for example to enter missing details. */
  children?: ReactNode;
};

/** The choice of one person as a cardholder. */
export function HolderChoice({ testID, name, dateOfBirth, checked, onPress, children }: Props) {
  const styles = useStyles({ checked });
  return (
    <View style={styles.card}>
      <RadioButton
        testID={testID}
        reverse
        align={dateOfBirth ? 'center' : 'flex-start'}
        checked={checked}
        onPress={onPress}
        label={
          <>
            <Typography variant={checked ? 'bodyHighlight' : 'body'}>{name}</Typography>
            {dateOfBirth && <Typography variant="small">{dateOfBirth}</Typography>}
          </>
        }
      />
      {checked && children && <View style={styles.details}>{children}</View>}
    </View>
  );
}

/** The choices for one cardholder, as a group that screen readers know by its name. */
export function HolderChoices({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View role="radiogroup" aria-label={label} style={groupStyles.choices}>
      {children}
    </View>
  );
}

const groupStyles = StyleSheet.create({ choices: { gap: 12 } });

/**
 * The border is 2 wide in both states and only its colour depends on checked, so selecting a card
 * doesn't shift the layout.
 */
const useStyles = makeStyles(
  ({ input, radioButton, roundness, spacing }, { checked }: { checked: boolean }) => ({
    card: {
      paddingHorizontal: spacing(2),
      paddingVertical: spacing(1),
      borderWidth: 2,
      borderRadius: roundness,
      borderColor: checked ? radioButton.checked.outline : input.outline,
      backgroundColor: input.background,
    },
    details: { gap: spacing(1), paddingVertical: spacing(1) },
  }),
);
