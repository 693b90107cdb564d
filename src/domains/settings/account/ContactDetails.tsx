import { useGetObfuscatedCustomerMobileQuery } from '@/auth/otp/getObfuscatedCustomerMobile.generated';
import { useAccount } from '@/core/session/state/account';
import { useJustSaved } from '@/components/actions';
import { BubbleKit } from '@/components/bubble-kit';
import { formatPhoneNumber } from '@/components/formatters/formatPhoneNumber';
import { useErrorResponse, useNavigateOnPress, useRefreshOnFocus } from '@/components/hooks';
import { isSameNumber } from '../phone-numbers/isSameNumber';
import { landlineChange } from '../phone-numbers/landlineChange';
import { mobileChange } from '../phone-numbers/mobileChange';
import { SettingsRoutes } from '../routeNames';
import { useCorrespondenceDisplayAddressQuery } from './account.generated';
import { DetailRow } from './DetailRow';
import { Status } from './Status';
import { TryAgainRow } from './TryAgainRow';

export const TEST = { MOBILE: 'account-settings-mobile-row', LANDLINE: 'account-settings-landline-row' };

export function ContactDetails() {
  const { accountId } = useAccount();
  const options = { fetchPolicy: 'cache-and-network', skip: !accountId } as const;
  const mobile = useGetObfuscatedCustomerMobileQuery({ ...options, variables: { accountId } });
  const address = useCorrespondenceDisplayAddressQuery({ ...options, variables: { id: accountId } });
  // The address changes only outside the app.
  useRefreshOnFocus(mobile, address);
  const hasMobileFailed = useErrorResponse({ data: mobile });
  const hasAddressFailed = useErrorResponse({ data: address });
  const details = address.data?.accountPlatform.customerAccount?.correspondenceDetails;
  const mobileNumber = mobile.data?.accountPlatform.obfuscatedCustomerAccount?.correspondenceDetails?.mobile;
  // The server shows only the last digits of the mobile number.
  const newMobile = useJustSaved(
    mobileChange,
    'customer',
    (saved) => saved.slice(-3) === mobileNumber?.slice(-3),
  );
  const newLandline = useJustSaved(landlineChange, 'customer', (saved) =>
    isSameNumber(saved, details?.landline),
  );
  // Details that have loaded before stay visible during a refresh.
  const isMobileLoading = mobile.loading && !mobile.data;
  const isAddressLoading = address.loading && !address.data;

  const tryAgain = () => {
    for (const result of [mobile, address]) if (result.error) void result.refetch().catch(() => {});
  };
  return (
    <BubbleKit.Container.Grouped title="Your contact details">
      <DetailRow
        testID={TEST.MOBILE}
        title="Mobile number"
        value={formatPhoneNumber(newMobile) ?? mobileNumber}
        isLoading={isMobileLoading}
        hasFailed={hasMobileFailed}
        onPress={useNavigateOnPress(SettingsRoutes.MobileUpdate)}
      />
      <DetailRow
        testID={TEST.LANDLINE}
        title="Landline number"
        value={formatPhoneNumber(newLandline ?? details?.landline)}
        isLoading={isAddressLoading}
        hasFailed={hasAddressFailed}
        onPress={useNavigateOnPress(SettingsRoutes.LandlineUpdate)}
      />
      <DetailRow
        title="Correspondence address"
        value={details?.displayAddress}
        isLoading={isAddressLoading}
        hasFailed={hasAddressFailed}
      >
        {address.data && !details?.displayAddress && <Status label="Correspondence address not set" />}
      </DetailRow>
      {(hasMobileFailed || hasAddressFailed) && !isMobileLoading && !isAddressLoading && (
        <TryAgainRow onPress={tryAgain} />
      )}
    </BubbleKit.Container.Grouped>
  );
}
