import { useAccount } from '@/core/session/state/account';
import { CorrespondenceDisplayAddressDocument } from '../account/account.generated';
import { getGqlError } from '../getGqlError';
import { useUpdateLandlineMutation } from './phoneNumbers.generated';

/** Changes the landline number. The message of an error is for the customer. */
export function useUpdateLandline() {
  const { accountId } = useAccount();
  const [update, { loading }] = useUpdateLandlineMutation();
  const updateLandline = async ({ landline }: { landline: string }) => {
    try {
      await update({
        variables: { accountId, landline },
        refetchQueries: [{ query: CorrespondenceDisplayAddressDocument, variables: { id: accountId } }],
      });
    } catch (failure) {
      throw new Error(getGqlError(failure), { cause: failure });
    }
  };
  return { updateLandline, updatingLandline: loading };
}
