import { NavigationContainer } from '@/components/navigation-container';
import { Box } from '@/design-system/second';
import { EmailPreferences } from '../reading-reminders/EmailPreferences';
import { ContactDetails } from './ContactDetails';
import { PrimaryAccountDetails } from './PrimaryAccountDetails';

export const TEST = { SCREEN: 'account-settings-screen' };

/** What the supplier knows of the customer, with the ways to change it. */
export const AccountSettingsScreen = () => (
  <NavigationContainer title="Account settings">
    <Box p="$4" testID={TEST.SCREEN}>
      <PrimaryAccountDetails />
      <ContactDetails />
      <EmailPreferences />
    </Box>
  </NavigationContainer>
);
