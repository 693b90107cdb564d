import { useAccount } from '@/core/session/state/account';
import { formatPhoneNumber } from '@/components/formatters/phone';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { useCorrespondenceDisplayAddressQuery } from '../account/account.generated';
import { LandlineUpdateForm } from './LandlineUpdateForm';
import { useUpdateLandline } from './useUpdateLandline';

export function LandlineUpdate() {
  const { accountId } = useAccount();
  const result = useCorrespondenceDisplayAddressQuery({ variables: { id: accountId }, skip: !accountId });
  const landline = result.data?.accountPlatform.customerAccount?.correspondenceDetails?.landline;
  const { updateLandline, updatingLandline, unsavedLandline } = useUpdateLandline();
  return (
    <NavigationContainer title="Update number">
      <ResponseHandler data={result} title="Loading your details">
        <LandlineUpdateForm
          currentLandline={formatPhoneNumber(landline) ?? landline ?? ''}
          unsavedLandline={unsavedLandline}
          onUpdateLandlinePress={updateLandline}
          updatingLandline={updatingLandline}
        />
      </ResponseHandler>
    </NavigationContainer>
  );
}
