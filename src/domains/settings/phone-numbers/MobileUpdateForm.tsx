import { View } from 'react-native';
import { z } from 'zod';
import { TextField, useSchemaForm } from '@/components/form';
import { mobileNumberValidation } from '@/components/validation';
import { makeStyles } from '@/design-system/first';
import { Button } from '@/design-system/second';

export const TEST = {
  SCREEN: 'mobile-update-screen',
  MOBILE: 'mobile-update-mobile-field',
  SUBMIT: 'mobile-update-submit-button',
};

const schema = z.object({ mobile: mobileNumberValidation });

type Props = {
  /** What was typed when a change failed. */
  initialMobile?: string;
  updatingMobile: boolean;
  onUpdateMobilePress: (mobile: string) => Promise<void>;
};

export function MobileUpdateForm({ initialMobile = '', updatingMobile, onUpdateMobilePress }: Props) {
  const styles = useStyles();
  const form = useSchemaForm(schema, { mobile: initialMobile });
  const { isValid, touchedFields } = form.formState;
  // Codes will go to this number. Whoever has left the field has looked at what they typed.
  const isSeen = Boolean(touchedFields.mobile) || initialMobile !== '';
  const canSubmit = isValid && isSeen && !form.isSubmitting && !updatingMobile;
  const submit = form.handleSubmit(({ mobile }) => onUpdateMobilePress(mobile));
  return (
    <View style={styles.form} testID={TEST.SCREEN}>
      <TextField
        form={form}
        name="mobile"
        testID={TEST.MOBILE}
        label="Mobile number"
        placeholder="Your mobile number"
        keyboardType="phone-pad"
        autoComplete="tel"
        autoCapitalize="none"
        returnKeyType="send"
        onSubmitEditing={() => {
          if (canSubmit) void submit();
        }}
      />
      <Button testID={TEST.SUBMIT} disabled={!canSubmit} onPress={submit}>
        {updatingMobile ? 'Saving...' : 'Save'}
      </Button>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ form: { padding: spacing(2) } }));
