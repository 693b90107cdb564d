import { zodResolver } from '@hookform/resolvers/zod';
import { useRoute } from '@react-navigation/native';
import { Controller, useForm } from 'react-hook-form';
import { View } from 'react-native';
import { z } from 'zod';
import { NavigationContainer } from '@/components/navigation-container';
import { Button, makeStyles, TextInput, Typography } from '@/design-system/first';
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
  const [verify] = usePasswordVerification(useRoute());
  const { control, formState, handleSubmit } = useForm({
    mode: 'all',
    defaultValues: { password: '' },
    resolver: zodResolver(schema),
  });
  const { isDirty, isValid, isSubmitting } = formState;
  const canSubmit = isDirty && isValid && !isSubmitting;
  const submit = handleSubmit(({ password }) => verify(password));

  return (
    <NavigationContainer title="Confirm change">
      <View testID={TEST.SCREEN} style={styles.body}>
        <Typography>Please enter your QV password to confirm the change to your contact details.</Typography>
        <Controller
          control={control}
          name="password"
          render={({ field: { onChange, ...field }, fieldState: { error, isTouched } }) => (
            <TextInput
              {...field}
              testID={TEST.PASSWORD}
              label="Your password"
              placeholder="*******"
              secureTextEntry
              autoCapitalize="none"
              autoComplete="current-password"
              keyboardType="email-address"
              returnKeyType="send"
              blurOnSubmit
              error={isTouched && error?.message}
              onChangeText={onChange}
              onSubmitEditing={() => {
                if (canSubmit) void submit();
              }}
            />
          )}
        />
        <Button testID={TEST.SUBMIT} disabled={!canSubmit} onPress={submit}>
          {isSubmitting ? 'Confirming...' : 'Confirm'}
        </Button>
      </View>
    </NavigationContainer>
  );
}

const useStyles = makeStyles((theme) => ({ body: { gap: theme.spacing(3), padding: theme.spacing(2) } }));
