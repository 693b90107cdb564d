import { View } from 'react-native';
import { z } from 'zod';
import { TextField, useSchemaForm } from '@/components/form';
import { landlineNumberValidation } from '@/components/validation';
import { makeStyles } from '@/design-system/first';
import { Button } from '@/design-system/second';

export const TEST = {
  SCREEN: 'landline-update-screen',
  LANDLINE: 'landline-update-landline-field',
  SUBMIT: 'landline-update-submit-button',
};

const schema = z.object({ landline: landlineNumberValidation });

type Props = {
  currentLandline: string;
  onUpdateLandlinePress: (landline: string) => Promise<void>;
  updatingLandline: boolean;
};

export function LandlineUpdateForm({ currentLandline, onUpdateLandlinePress, updatingLandline }: Props) {
  const styles = useStyles();
  const form = useSchemaForm(schema, { landline: currentLandline });
  const canSubmit = form.canSubmit && !updatingLandline;
  const submit = form.handleSubmit(({ landline }) => onUpdateLandlinePress(landline));
  return (
    <View style={styles.form} testID={TEST.SCREEN}>
      <TextField
        form={form}
        name="landline"
        testID={TEST.LANDLINE}
        label="Landline number"
        placeholder="Your landline number"
        keyboardType="phone-pad"
        autoComplete="tel"
        autoCapitalize="none"
        returnKeyType="send"
        onSubmitEditing={() => {
          if (canSubmit) void submit();
        }}
      />
      <Button testID={TEST.SUBMIT} disabled={!canSubmit} onPress={submit}>
        {updatingLandline ? 'Saving...' : 'Save'}
      </Button>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ form: { padding: spacing(2) } }));
