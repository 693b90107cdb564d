/*
 * Draws the screen for a new mobile number, while useUpdateMobile supplies the form and so decides
 * what a submit does. The field and the button share that one form object, which ties the entry to
 * the submit.
 */
import { View } from 'react-native';
import { SubmitButton, TextField } from '@/components/form';
import { NavigationContainer } from '@/components/navigation-container';
import { makeStyles } from '@/design-system/first';
import { useUpdateMobile } from './useUpdateMobile';

/**
 * The tests look for these ids as literal texts, so a renamed id has to be changed there too.
 */
export const TEST = {
  SCREEN: 'mobile-update-screen',
  FIELD: 'mobile-update-mobile-field',
  SUBMIT: 'mobile-update-submit-button',
};

export function MobileUpdate() {
  const styles = useStyles();
  const form = useUpdateMobile();
  return (
    <NavigationContainer title="Update mobile number">
      <View style={styles.form} testID={TEST.SCREEN}>
        <TextField
          form={form}
          name="mobile"
          testID={TEST.FIELD}
          label="Mobile number"
          placeholder="Your mobile number"
          keyboardType="phone-pad"
          autoComplete="tel"
        />
        <SubmitButton form={form} testID={TEST.SUBMIT} busyLabel="Saving...">
          Save
        </SubmitButton>
      </View>
    </NavigationContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ form: { padding: spacing(2) } }));
