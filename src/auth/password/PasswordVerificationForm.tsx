import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { KeyboardSpace, SafePage } from '@/components/navigation-container';
import { column } from '@/design-system/column';
import { Button, IconButton, makeStyles, TextInput, Typography } from '@/design-system/first';
import { CloseMediumIcon, EyeMediumIcon, EyeOffMediumIcon } from '@/design-system/icons';

export const PasswordVerificationTest = {
  screen: 'password-verification-screen',
  cancel: 'password-verification-cancel',
  message: 'password-verification-message',
  input: 'password-verification-input',
  submit: 'password-verification-submit',
};

type Props = {
  showCloseButton?: boolean;
  error: boolean;
  message?: string;
  onCancel?: () => void;
  onChangePassword: (password: string) => void;
  onSubmit: () => void;
  password: string;
  submitting: boolean;
};

export function PasswordVerificationForm({
  showCloseButton = true,
  error,
  message,
  onCancel,
  onChangePassword,
  onSubmit,
  password,
  submitting,
}: Props) {
  const styles = useStyles();
  const [isShown, setShown] = useState(false);
  const canSubmit = !submitting && password !== '';
  return (
    <SafePage testID={PasswordVerificationTest.screen} style={styles.screen}>
      <KeyboardSpace>
        <ScrollView
          contentContainerStyle={styles.column}
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
        >
          {showCloseButton && (
            <View style={styles.close}>
              <IconButton
                testID={PasswordVerificationTest.cancel}
                icon={CloseMediumIcon}
                label="Close"
                onPress={onCancel}
              />
            </View>
          )}
          <View style={styles.fields}>
            <Typography variant="h3" role="heading">
              Enter account password
            </Typography>
            {message && <Typography testID={PasswordVerificationTest.message}>{message}</Typography>}
            <TextInput
              testID={PasswordVerificationTest.input}
              label="Account password"
              autoCapitalize="none"
              autoComplete="current-password"
              autoCorrect={false}
              secureTextEntry={!isShown}
              disabled={submitting}
              error={error && 'The password you entered is incorrect.'}
              right={
                <View style={styles.eye}>
                  <IconButton
                    icon={isShown ? EyeOffMediumIcon : EyeMediumIcon}
                    label={isShown ? 'Hide password' : 'Show password'}
                    onPress={() => setShown(!isShown)}
                  />
                </View>
              }
              value={password}
              onChangeText={onChangePassword}
              onSubmitEditing={() => {
                if (canSubmit) onSubmit();
              }}
            />
          </View>
          <Button
            testID={PasswordVerificationTest.submit}
            disabled={!canSubmit}
            loading={submitting}
            onPress={onSubmit}
          >
            Confirm
          </Button>
        </ScrollView>
      </KeyboardSpace>
    </SafePage>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.colors.surface },
  column: {
    flexGrow: 1,
    gap: theme.spacing(3),
    ...column,
    padding: theme.spacing(2),
  },
  close: { alignItems: 'flex-end', margin: -theme.spacing(1) },
  // Cancels the button's margin, which would make the field higher.
  eye: { margin: -10 },
  fields: { flexGrow: 1, gap: theme.spacing(2) },
}));
