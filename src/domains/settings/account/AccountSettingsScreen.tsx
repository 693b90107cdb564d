/*
 * Loads the emails, the mobile number and the correspondence details separately, and hands each
 * result to the rows that show it. A failure of one leaves the rows of the others filled. A single
 * "Try again" row then repeats just the requests that have nothing to show.
 */
import { useGetObfuscatedCustomerMobileQuery } from '@/auth/otp/getObfuscatedCustomerMobile.generated';
import { useAccount } from '@/core/session/state/account';
import { BubbleKit } from '@/components/bubble-kit';
import { isFirstLoad, retry, useRefreshOnFocus, useShortWait } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { ReloadIcon } from '@/design-system/icons';
import { Box } from '@/design-system/second';
import { useEmails } from '../email/emailChange';
import { EmailPreferences } from '../reading-reminders/EmailPreferences';
import { useCorrespondenceDisplayAddressQuery } from './account.generated';
import { ContactDetails, CorrespondenceAddressRow } from './ContactDetails';
import { PrimaryAccountDetails } from './PrimaryAccountDetails';

export const TEST = { SCREEN: 'account-settings-screen' };

/** The customer's account and contact details, and the screens that change them. */
export function AccountSettingsScreen() {
  const { accountId } = useAccount();
  // Shows a cached answer at once and still asks the server. Without an accountId there is nothing
  // to ask for, so both queries wait.
  const options = { fetchPolicy: 'cache-and-network', skip: !accountId } as const;
  const emails = useEmails();
  const mobile = useGetObfuscatedCustomerMobileQuery({ ...options, variables: { accountId } });
  const address = useCorrespondenceDisplayAddressQuery({ ...options, variables: { id: accountId } });
  // The address changes only outside the app.
  useRefreshOnFocus(mobile, address);
  // An address may take several lines, which would move the rows below it.
  const { isReady, isLate } = useShortWait(isFirstLoad(address));
  // A result with an error but older data isn't counted, since its rows still have something to
  // show. One that is loading isn't counted either.
  const failed = [emails.result, mobile, address].filter(
    ({ data, error, loading }) => error && !data && !loading,
  );
  // An address that is late leaves the contact details for the last group, below the email
  // preferences, where its lines push no other details down. The two conditions on isLate exclude
  // each other, so the row appears once.
  return (
    <NavigationContainer title="Account settings">
      <Box p="$4" testID={TEST.SCREEN}>
        <PrimaryAccountDetails {...emails} />
        <ContactDetails mobile={mobile} address={address}>
          {!isLate && <CorrespondenceAddressRow address={address} />}
        </ContactDetails>
        {isReady && <EmailPreferences />}
        {isReady && (isLate || failed.length > 0) && (
          <BubbleKit.Container.Grouped>
            {failed.length > 0 && (
              <BubbleKit.Row.Navigate
                title="Try again"
                chevron={ReloadIcon}
                onPress={() => failed.forEach(({ refetch }) => retry(refetch))}
              />
            )}
            {isLate && <CorrespondenceAddressRow address={address} />}
          </BubbleKit.Container.Grouped>
        )}
      </Box>
    </NavigationContainer>
  );
}
