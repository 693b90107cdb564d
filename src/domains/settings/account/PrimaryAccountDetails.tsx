/*
 * Shows the account number, the email address with its status, and the way to change the password.
 * Loading and failure are worked out once from the shared result and passed to the first two rows.
 * The password row has a fixed text, so it depends on no query.
 */
import { BubbleKit } from '@/components/bubble-kit';
import { isFirstLoad, useErrorResponse, useNavigateOnPress } from '@/components/hooks';
import type { useEmails } from '../email/emailChange';
import { SettingsRoutes } from '../routeNames';
import { DetailRow } from './DetailRow';
import { Status, StatusTypes } from './Status';

export const TEST = { EMAIL: 'account-settings-email-row', PASSWORD: 'account-settings-password-row' };

/**
 * Everything in useEmails besides the result goes on to EmailRow, so its names have to match
 * EmailProps.
 */
export function PrimaryAccountDetails({ result, ...emails }: ReturnType<typeof useEmails>) {
  const hasFailed = useErrorResponse({ data: result });
  const isLoading = isFirstLoad(result);
  const customer = result.data?.whoAmI.principal.customer;
  return (
    <BubbleKit.Container.Grouped title="Primary account details">
      <DetailRow title="Account number" value={customer?.accountNumber} {...{ isLoading, hasFailed }} />
      <EmailRow {...emails} {...{ isLoading, hasFailed }} />
      <DetailRow
        testID={TEST.PASSWORD}
        title="Password"
        value="********"
        onPress={useNavigateOnPress(SettingsRoutes.Password)}
      />
    </BubbleKit.Container.Grouped>
  );
}

type EmailProps = {
  email?: string | null;
  /** A new address that the customer hasn't confirmed yet. */
  pendingEmail?: string | null;
  /**
   * Matters only together with pendingEmail. Null counts as not expired.
   */
  emailLinkExpired?: boolean | null;
  isLoading: boolean;
  hasFailed: boolean;
};

/**
 * At most one of the three texts applies: "Not verified" for a pending address with an expired
 * link, "Pending" for one whose link still works, and "Verified" if none is pending. "Pending"
 * doesn't wait for the loading to end, and needs no current address.
 */
function EmailRow({ email, pendingEmail, emailLinkExpired, isLoading, hasFailed }: EmailProps) {
  return (
    <DetailRow
      testID={TEST.EMAIL}
      title="Email address"
      value={email}
      onPress={useNavigateOnPress(SettingsRoutes.EmailUpdate)}
      {...{ isLoading, hasFailed }}
    >
      {/* Keeps the space, so that the rows below don't move. */}
      {(isLoading || hasFailed) && <Status label=" " />}
      {!isLoading && email && pendingEmail && emailLinkExpired && (
        <Status label="Not verified" type={StatusTypes.ERROR} />
      )}
      {!isLoading && email && !pendingEmail && <Status label="Verified" type={StatusTypes.SUCCESS} />}
      {pendingEmail && !emailLinkExpired && <Status label={`Pending: ${pendingEmail}`} />}
    </DetailRow>
  );
}
