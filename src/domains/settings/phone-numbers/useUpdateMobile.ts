import { CommonActions } from '@react-navigation/native';
import { useAtom } from 'jotai';
import { Callbacks, RootNavigation, useNavigation, useRouteParams } from '@/core/navigation';
import {
  GetObfuscatedCustomerMobileDocument,
  useGetObfuscatedCustomerMobileQuery,
} from '@/auth/otp/getObfuscatedCustomerMobile.generated';
import { getSession } from '@/core/session/onLogout';
import { useAccount } from '@/core/session/state/account';
import { InfoAlert } from '@/components/dialogs';
import { useIsOpen } from '@/components/hooks';
import { getGqlError } from '../getGqlError';
import { useIdentityVerification } from '../identity-check/useIdentityVerification';
import { useOTPVerification } from '../identity-check/useOTPVerification';
import { SettingsRoutes } from '../routeNames';
import { useChangeMobileMutation } from './phoneNumbers.generated';
import { unsavedMobileAtom } from './unsavedMobile';

export const ALERT_MESSAGE_FAILURE = 'Mobile update failed.';

/** Updates the processing screen, if it is still open. Screens on top of it stay open. */
function tellOutcome(outcome: { isLoading: boolean; hasFailed?: boolean }) {
  const page = RootNavigation.getRootState()?.routes.find(
    ({ name }) => name === SettingsRoutes.ProcessingMobileUpdate,
  );
  if (page) RootNavigation.dispatch({ ...CommonActions.setParams(outcome), source: page.key });
}

/** Changes the number to which one-time codes go. The customer first needs a code to the old number. */
export function useUpdateMobile() {
  const { onUpdated } = useRouteParams(SettingsRoutes.MobileUpdate);
  const { navigate } = useNavigation();
  const { accountId } = useAccount();
  const known = useGetObfuscatedCustomerMobileQuery({
    variables: { accountId },
    fetchPolicy: 'network-only',
    skip: !accountId,
  });
  const verifyByCode = useOTPVerification();
  const verifyIdentity = useIdentityVerification();
  const [changeMobile, { loading: updatingMobile }] = useChangeMobileMutation();
  const [unsavedMobile, setUnsavedMobile] = useAtom(unsavedMobileAtom);
  const isOpen = useIsOpen();

  const verify = async () => {
    // Until this has loaded, it's unknown whether the customer has a number.
    const { data } = known.data ? known : await known.refetch();
    if (!isOpen.current) return false;
    return data?.accountPlatform.obfuscatedCustomerAccount?.correspondenceDetails?.mobile
      ? verifyByCode({ title: null, subheading: null, text: null, journey: 'mobile update' })
      : verifyIdentity();
  };

  const updateMobile = async (mobile: string) => {
    try {
      if (!(await verify()) || !isOpen.current) return;
    } catch (error) {
      if (isOpen.current) void InfoAlert(ALERT_MESSAGE_FAILURE, getGqlError(error));
      return;
    }
    navigate(SettingsRoutes.ProcessingMobileUpdate, { isLoading: true });
    const session = getSession();
    try {
      await changeMobile({
        variables: { accountId, mobile },
        refetchQueries: [{ query: GetObfuscatedCustomerMobileDocument, variables: { accountId } }],
      });
    } catch (error) {
      // After a log-out, the number must not be kept for the next customer.
      if (session !== getSession()) return;
      setUnsavedMobile(mobile);
      tellOutcome({ isLoading: true, hasFailed: true });
      void InfoAlert(ALERT_MESSAGE_FAILURE, getGqlError(error));
      return;
    }
    setUnsavedMobile('');
    tellOutcome({ isLoading: false });
    if (onUpdated) Callbacks.execute(onUpdated)();
  };

  return { updateMobile, updatingMobile, unsavedMobile };
}
