import { useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { z } from 'zod';
import { SubmitButton, TextField, useSchemaForm } from '@/components/form';
import { NavigationContainer } from '@/components/navigation-container';
import { makeStyles, Typography } from '@/design-system/first';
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
  const [submit, isRunning] = usePasswordVerification(useRoute());
  const form = useSchemaForm(schema, { password: '' }, { action: { isRunning }, submit });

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
        />
        <SubmitButton form={form} testID={TEST.SUBMIT} busyLabel="Confirming...">
          Confirm
        </SubmitButton>
      </View>
    </NavigationContainer>
  );
}

const useStyles = makeStyles((theme) => ({ body: { gap: theme.spacing(3), padding: theme.spacing(2) } }));
