import { useNavigation } from '@/core/navigation';
import { MessageScreen } from '@/components/message-screen';
import { Button } from '@/design-system/first';
import { IdentityIllustration } from '@/design-system/illustrations';
import { SettingsRoutes } from '@/domains/settings/routeNames';

/** Shown when a link leads to a change of the main cardholder's details, which belongs in the account settings. */
export function MainCardHolderNotice({ what }: { what: string }) {
  const { navigate } = useNavigation();
  return (
    <MessageScreen
      picture={IdentityIllustration}
      title={what[0]!.toUpperCase() + what.slice(1)}
      text={`You can update your ${what} in the Account Settings section of the app.`}
    >
      <Button onPress={() => navigate(SettingsRoutes.AccountSettings)}>View account settings</Button>
    </MessageScreen>
  );
}
