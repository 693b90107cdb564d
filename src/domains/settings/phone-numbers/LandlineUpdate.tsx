/*
 * Lets a customer replace the landline number of the account. The query result supplies the form's
 * first value, so the loaded number flows from LandlineUpdate into LandlineForm. A submit goes
 * through the identity check first and then to landlineChange, and the screen closes when that
 * change is done.
 */
import { View } from 'react-native';
import { z } from 'zod';
import { useNavigation } from '@/core/navigation';
import { useAccount } from '@/core/session/state/account';
import { useAction } from '@/components/actions';
import { SubmitButton, TextField, useSchemaForm } from '@/components/form';
import { formatPhoneNumber } from '@/components/formatters/formatPhoneNumber';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { landlineNumberValidation } from '@/components/validation';
import { makeStyles } from '@/design-system/first';
import { useCorrespondenceDisplayAddressQuery } from '../account/account.generated';
import { useIdentityVerification } from '../identity-check/useIdentityVerification';
import { landlineChange } from './landlineChange';

export const TEST = {
  SCREEN: 'landline-update-screen',
  FIELD: 'landline-update-landline-field',
  SUBMIT: 'landline-update-submit-button',
};

/**
 * The key `landline` is also the name of the text field and the property that landlineChange
 * reads, so all three must stay the same.
 */
const schema = z.object({ landline: landlineNumberValidation });

export function LandlineUpdate() {
  const { accountId } = useAccount();
  const result = useCorrespondenceDisplayAddressQuery({ variables: { id: accountId }, skip: !accountId });
  // Undefined while there is no data or no stored number, and the form then starts with an empty
  // text. A number that can't be formatted is shown as it is stored.
  const landline = result.data?.accountPlatform.customerAccount?.correspondenceDetails?.landline;
  return (
    <NavigationContainer title="Update number">
      <ResponseHandler data={result} title="Loading your details">
        <LandlineForm stored={formatPhoneNumber(landline) ?? landline ?? ''} />
      </ResponseHandler>
    </NavigationContainer>
  );
}

/**
 * This is a component of its own because hooks in LandlineUpdate would already run while the query
 * has no data.
 */
function LandlineForm({ stored }: { stored: string }) {
  const styles = useStyles();
  const form = useLandlineForm(stored);
  return (
    <View style={styles.form} testID={TEST.SCREEN}>
      <TextField
        form={form}
        name="landline"
        testID={TEST.FIELD}
        label="Landline number"
        placeholder="Your landline number"
        keyboardType="phone-pad"
        autoComplete="tel"
      />
      <SubmitButton form={form} testID={TEST.SUBMIT} busyLabel="Saving...">
        Save
      </SubmitButton>
    </View>
  );
}

/** Changes the number after a check of the customer's identity, and closes the screen once it is done. */
function useLandlineForm(landline: string) {
  const { goBack } = useNavigation();
  const verifyIdentity = useIdentityVerification();
  const action = useAction(landlineChange, 'customer', {
    onDone: goBack,
  });
  // If the identity check gives false, `&&` stops there and nothing is sent.
  return useSchemaForm(
    schema,
    { landline },
    { action, submit: async (change) => (await verifyIdentity()) && action.run(change) },
  );
}

const useStyles = makeStyles(({ spacing }) => ({ form: { padding: spacing(2) } }));
