import { zodResolver } from '@hookform/resolvers/zod';
import { Controller, useForm } from 'react-hook-form';
import { View } from 'react-native';
import { z } from 'zod';
import { accountNumberValidation, emailValidation } from '@/components/validation';
import { Button, makeStyles, TextInput } from '@/design-system/first';

export const TEST = { ACCOUNT_NUMBER: 'accountNumber', EMAIL: 'email', SUBMIT: 'submit' };

const schema = z.object({ accountNumber: accountNumberValidation, email: emailValidation });

export type ResetPasswordValues = z.infer<typeof schema>;

export function ResetPasswordForm({
  onSubmit,
}: {
  onSubmit: (values: ResetPasswordValues) => Promise<void>;
}) {
  const styles = useStyles();
  const { control, formState, handleSubmit, setFocus } = useForm({
    mode: 'all',
    defaultValues: { accountNumber: '', email: '' },
    resolver: zodResolver(schema),
  });
  const { isDirty, isValid, isSubmitting } = formState;
  const submit = handleSubmit(onSubmit);
  return (
    <View style={styles.form}>
      <Controller
        control={control}
        name="accountNumber"
        render={({ field: { onChange, ...field }, fieldState: { error } }) => (
          <TextInput
            {...field}
            testID={TEST.ACCOUNT_NUMBER}
            aria-label="Account number"
            placeholder="Account number"
            keyboardType="number-pad"
            returnKeyType="next"
            error={error?.message}
            gutterBottom
            onChangeText={onChange}
            onSubmitEditing={() => setFocus('email')}
          />
        )}
      />
      <Controller
        control={control}
        name="email"
        render={({ field: { onChange, ...field }, fieldState: { error, isDirty: isEdited } }) => (
          <TextInput
            {...field}
            testID={TEST.EMAIL}
            aria-label="Email"
            placeholder="Email"
            keyboardType="email-address"
            autoCapitalize="none"
            returnKeyType="send"
            error={error?.message}
            success={isEdited && !error}
            gutterBottom
            onChangeText={onChange}
            onSubmitEditing={submit}
          />
        )}
      />
      <Button testID={TEST.SUBMIT} disabled={!isDirty || !isValid || isSubmitting} onPress={submit}>
        {isSubmitting ? 'Creating password...' : 'Create password'}
      </Button>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({ form: { padding: theme.spacing(2) } }));
