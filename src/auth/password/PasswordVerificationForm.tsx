/*
 * Draws the password form and holds just two things itself: the typed text and whether it is
 * readable. Checking the password is the parent's work: the text goes out through onSubmit, and
 * the result comes back as isWrong and isSubmitting. The text stays in place after a failed check,
 * so the customer can correct it instead of typing it again.
 */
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
  message: string;
  /**
   * May stay true while the next check runs. The form hides the error as long as isSubmitting is
   * true, so an old result isn't shown for a new password.
   */
  isWrong: boolean;
  isSubmitting: boolean;
  onCancel?: () => void;
  onSubmit: (password: string) => void;
};

export function PasswordVerificationForm({ message, isWrong, isSubmitting, onCancel, onSubmit }: Props) {
  const styles = useStyles();
  const [password, setPassword] = useState('');
  const [isShown, setShown] = useState(false);
  // Only an empty text is held back. Spaces count as a password, because nothing is trimmed here
  // or in submit.
  const canSubmit = !isSubmitting && password !== '';
  const submit = () => onSubmit(password);
  return (
    <SafePage testID={PasswordVerificationTest.screen} style={styles.screen}>
      <KeyboardSpace>
        <ScrollView
          contentContainerStyle={styles.column}
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
        >
          {onCancel && (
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
            <Typography testID={PasswordVerificationTest.message}>{message}</Typography>
            <TextInput
              testID={PasswordVerificationTest.input}
              label="Account password"
              autoCapitalize="none"
              autoComplete="current-password"
              autoCorrect={false}
              secureTextEntry={!isShown}
              disabled={isSubmitting}
              error={isWrong && !isSubmitting && 'The password you entered is incorrect.'}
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
              onChangeText={setPassword}
              onSubmitEditing={() => {
                // The keyboard's key isn't covered by the button's disabled state, so the
                // condition is tested again. Without it, the key could send an empty password.
                if (canSubmit) submit();
              }}
            />
          </View>
          <Button
            testID={PasswordVerificationTest.submit}
            disabled={!canSubmit}
            loading={isSubmitting}
            onPress={submit}
          >
            Confirm
          </Button>
        </ScrollView>
      </KeyboardSpace>
    </SafePage>
  );
}

/**
 * In column, the padding follows the spread so that it wins over one from the shared style. In
 * fields, flexGrow takes up spare height, which pushes the button down.
 */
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
