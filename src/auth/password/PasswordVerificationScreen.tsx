import { useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { z } from 'zod';
import { TextField, useSchemaForm } from '@/components/form';
import { NavigationContainer } from '@/components/navigation-container';
import { Button, makeStyles, Typography } from '@/design-system/first';
import { usePasswordVerification } from './usePasswordVerification';

export const TEST = {
  SCREEN: 'password-verification-screen',
  PASSWORD: 'password-verification-password-field',
  SUBMIT: 'password-verification-submit-button',
};

const schema = z.object({ password: z.string().min(1, 'Password is required') });

/** Asks for the account password before the contact details change. */
export function PasswordVerificationScreen() {
  const styles = useStyles();
  const verify = usePasswordVerification(useRoute());
  const form = useSchemaForm(schema, { password: '' });
  const submit = form.handleSubmit(({ password }) => verify(password));

  return (
    <NavigationContainer title="Confirm change">
      <View testID={TEST.SCREEN} style={styles.body}>
        <Typography>Please enter your QV password to confirm the change to your contact details.</Typography>
        <TextField
          form={form}
          name="password"
          isMarked={false}
          testID={TEST.PASSWORD}
          label="Your password"
          placeholder="*******"
          secureTextEntry
          autoCapitalize="none"
          autoComplete="current-password"
          returnKeyType="send"
          onSubmitEditing={() => {
            if (form.canSubmit) void submit();
          }}
        />
        <Button testID={TEST.SUBMIT} disabled={!form.canSubmit} onPress={submit}>
          {form.isSubmitting ? 'Confirming...' : 'Confirm'}
        </Button>
      </View>
    </NavigationContainer>
  );
}

const useStyles = makeStyles((theme) => ({ body: { gap: theme.spacing(3), padding: theme.spacing(2) } }));
