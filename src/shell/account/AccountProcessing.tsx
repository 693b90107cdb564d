/*
 * Draws the wait for a new account, either as a loader or as a message that asks again when
 * pressed. AccountProcessingScreen makes the request and decides which of the two shows.
 */
import { LogoutIcon } from '@/auth/components/LogoutIcon';
import { RootContainer } from '@/auth/components/RootContainer';
import { logout } from '@/core/session/logout';
import { PageLoader } from '@/components/loading';
import { Notification, TYPE } from '@/components/rows';

export const TEST = {
  LOADING: 'account-loading',
  PROCESSING: 'account-processing',
  REFETCH: 'account-refetch',
};

export function AccountProcessing({ isLoading, onRefetch }: { isLoading: boolean; onRefetch: () => void }) {
  // The loader replaces the message, so a second press can't repeat a request that is still
  // running.
  if (isLoading) return <PageLoader title="Loading account..." screenTestID={TEST.LOADING} />;
  return (
    <RootContainer
      testID={TEST.PROCESSING}
      topRight={<LogoutIcon onPress={logout} />}
      middle={
        <Notification
          type={TYPE.WARNING}
          title="Thank you for joining us!"
          subtitle="We're busy processing your order"
          testID={TEST.REFETCH}
          onPress={onRefetch}
        />
      }
    />
  );
}
