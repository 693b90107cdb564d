import { useNavigateOnPress } from '@/components/hooks';
import { IconButton } from '@/design-system/first';
import { SettingsIcon } from '@/design-system/icons';
import { WalletRoutes } from '../routeNames';

export const TEST = { SETTINGS_BUTTON: 'cashback-settings-button' };

/** Opens the wallet's settings. It stands in the header of the wallet's pages. */
export const SettingsButton = ({ walletId }: { walletId: string }) => (
  <IconButton
    icon={SettingsIcon}
    label="Settings"
    testID={TEST.SETTINGS_BUTTON}
    onPress={useNavigateOnPress(WalletRoutes.Settings, { walletId })}
  />
);
