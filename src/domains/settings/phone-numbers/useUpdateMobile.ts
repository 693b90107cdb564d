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

/** Tells the processing page, unless the customer has left it. What has opened on top of it stays. */
function tellOutcome(outcome: { isLoading: boolean; hasFailed?: boolean }) {
  const page = RootNavigation.getRootState()?.routes.find(
    ({ name }) => name === SettingsRoutes.ProcessingMobileUpdate,
  );
  if (page) RootNavigation.dispatch({ ...CommonActions.setParams(outcome), source: page.key });
}

/** The number that codes are sent to. Whoever changes it proves first that they hold the old one. */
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
    // Without an answer, nobody knows whether there is a number.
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
      // A log-out ends the change, and has emptied what would be filled here.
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
