import { useNavigation } from '@/core/navigation';
import { useAccount } from '@/core/session/state/account';
import { InfoAlert } from '@/components/dialogs';
import { useIsOpen } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { useCorrespondenceDisplayAddressQuery } from '../account/account.generated';
import { useIdentityVerification } from '../identity-check/useIdentityVerification';
import { LandlineUpdateForm } from './LandlineUpdateForm';
import { useUpdateLandline } from './useUpdateLandline';

export const ALERT_MESSAGE_SUCCESS = 'Success';
export const ALERT_MESSAGE_FAILURE = 'Landline update failed.';

export function LandlineUpdate() {
  const { accountId } = useAccount();
  const result = useCorrespondenceDisplayAddressQuery({ variables: { id: accountId }, skip: !accountId });
  const verifyIdentity = useIdentityVerification();
  const { updateLandline, updatingLandline } = useUpdateLandline();
  const { goBack } = useNavigation();
  const isOpen = useIsOpen();

  const update = async (landline: string) => {
    if (!(await verifyIdentity()) || !isOpen.current) return;
    try {
      await updateLandline({ landline });
    } catch (error) {
      if (isOpen.current) void InfoAlert(ALERT_MESSAGE_FAILURE, (error as Error).message);
      return;
    }
    if (!isOpen.current) return;
    void InfoAlert(ALERT_MESSAGE_SUCCESS, 'Your landline number has been updated.');
    goBack();
  };

  return (
    <NavigationContainer title="Update number">
      <ResponseHandler data={result} title="Loading your details">
        <LandlineUpdateForm
          currentLandline={
            result.data?.accountPlatform.customerAccount?.correspondenceDetails?.landline ?? ''
          }
          onUpdateLandlinePress={update}
          updatingLandline={updatingLandline}
        />
      </ResponseHandler>
    </NavigationContainer>
  );
}
