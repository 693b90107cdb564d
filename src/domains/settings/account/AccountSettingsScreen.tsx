import { useAccount } from '@/core/session/state/account';
import { Sections } from '@/components/display';
import { isFirstLoad } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { Box } from '@/design-system/second';
import { EmailPreferences } from '../reading-reminders/EmailPreferences';
import { useCorrespondenceDisplayAddressQuery } from './account.generated';
import { ContactDetails } from './ContactDetails';
import { PrimaryAccountDetails } from './PrimaryAccountDetails';

export const TEST = { SCREEN: 'account-settings-screen' };

/** The customer's account and contact details, and the screens that change them. */
export function AccountSettingsScreen() {
  const { accountId } = useAccount();
  const address = useCorrespondenceDisplayAddressQuery({ variables: { id: accountId }, skip: !accountId });
  return (
    <NavigationContainer title="Account settings">
      <Box p="$4" testID={TEST.SCREEN}>
        <PrimaryAccountDetails />
        <Sections
          sections={[
            { name: 'contact', isLoading: isFirstLoad(address), content: <ContactDetails /> },
            { name: 'emails', content: <EmailPreferences /> },
          ]}
        />
      </Box>
    </NavigationContainer>
  );
}
