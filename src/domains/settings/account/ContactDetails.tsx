/*
 * Shows the mobile and landline numbers, and prefers a number that the customer has just saved,
 * because the server can lag behind a change. The mobile number has its own query, while the
 * landline arrives with the address, so those two load and fail together. The address row is a
 * component of its own, so that the screen can place it among the children or elsewhere.
 */
import type { ReactNode } from 'react';
import type { useGetObfuscatedCustomerMobileQuery } from '@/auth/otp/getObfuscatedCustomerMobile.generated';
import { useJustSaved } from '@/components/actions';
import { BubbleKit } from '@/components/bubble-kit';
import { formatPhoneNumber } from '@/components/formatters/formatPhoneNumber';
import { isFirstLoad, useErrorResponse, useNavigateOnPress } from '@/components/hooks';
import { isSameNumber } from '../phone-numbers/isSameNumber';
import { landlineChange } from '../phone-numbers/landlineChange';
import { mobileChange } from '../phone-numbers/mobileChange';
import { SettingsRoutes } from '../routeNames';
import type { useCorrespondenceDisplayAddressQuery } from './account.generated';
import { DetailRow } from './DetailRow';
import { Status } from './Status';

export const TEST = { MOBILE: 'account-settings-mobile-row', LANDLINE: 'account-settings-landline-row' };

/** Keeps the height of a row without a number, so that the rows below don't move. */
const NO_NUMBER = ' ';

type Address = { address: ReturnType<typeof useCorrespondenceDisplayAddressQuery> };
type Props = Address & {
  mobile: ReturnType<typeof useGetObfuscatedCustomerMobileQuery>;
  children: ReactNode;
};

/**
 * Undefined until there is data. The account and its details can also be null in an answer, hence
 * the optional steps.
 */
const detailsOf = ({ data }: Address['address']) =>
  data?.accountPlatform.customerAccount?.correspondenceDetails;

/** The customer's numbers. The children are further rows. */
export function ContactDetails({ mobile, address, children }: Props) {
  const landline = detailsOf(address)?.landline;
  // Masked, as in ********123, so it can't be compared with a saved number as a whole. A saved
  // number ending in 123 matches that one. Before the query has data, nothing matches.
  const mobileNumber = mobile.data?.accountPlatform.obfuscatedCustomerAccount?.correspondenceDetails?.mobile;
  // The server shows only the last digits of the mobile number.
  const newMobile = useJustSaved(
    mobileChange,
    'customer',
    (saved) => saved.slice(-3) === mobileNumber?.slice(-3),
  );
  // The landline isn't masked, so here the whole numbers are compared.
  const newLandline = useJustSaved(landlineChange, 'customer', (saved) => isSameNumber(saved, landline));
  // The values use || before NO_NUMBER because a number can be an empty string, which ?? would let
  // through and the row would shrink.
  return (
    <BubbleKit.Container.Grouped title="Your contact details">
      <DetailRow
        testID={TEST.MOBILE}
        title="Mobile number"
        value={(formatPhoneNumber(newMobile) ?? mobileNumber) || NO_NUMBER}
        isLoading={isFirstLoad(mobile)}
        hasFailed={useErrorResponse({ data: mobile })}
        onPress={useNavigateOnPress(SettingsRoutes.MobileUpdate)}
      />
      <DetailRow
        testID={TEST.LANDLINE}
        title="Landline number"
        value={formatPhoneNumber(newLandline ?? landline) || NO_NUMBER}
        isLoading={isFirstLoad(address)}
        hasFailed={useErrorResponse({ data: address })}
        onPress={useNavigateOnPress(SettingsRoutes.LandlineUpdate)}
      />
      {children}
    </BubbleKit.Container.Grouped>
  );
}

export function CorrespondenceAddressRow({ address }: Address) {
  // Also empty while loading or after a failure. The status below therefore asks for address.data
  // too, so that an address that couldn't be loaded isn't reported as not set.
  const value = detailsOf(address)?.displayAddress;
  return (
    <DetailRow
      title="Correspondence address"
      value={value}
      isLoading={isFirstLoad(address)}
      hasFailed={useErrorResponse({ data: address })}
    >
      {address.data && !value && <Status label="Correspondence address not set" />}
    </DetailRow>
  );
}
