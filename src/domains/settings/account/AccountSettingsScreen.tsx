import { NavigationContainer } from '@/components/navigation-container';
import { Box } from '@/design-system/second';
import { EmailPreferences } from '../reading-reminders/EmailPreferences';
import { ContactDetails } from './ContactDetails';
import { PrimaryAccountDetails } from './PrimaryAccountDetails';

export const TEST = { SCREEN: 'account-settings-screen' };

/** The customer's account and contact details, and the screens that change them. */
export const AccountSettingsScreen = () => (
  <NavigationContainer title="Account settings">
    <Box p="$4" testID={TEST.SCREEN}>
      <PrimaryAccountDetails />
      <ContactDetails />
      <EmailPreferences />
    </Box>
  </NavigationContainer>
);
