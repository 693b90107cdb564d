/*
 * An outlined log-out button that leaves the action, such as asking first, to its parent.
 */
import { Button } from '@/design-system/first';

export const TEST = { BUTTON: 'settings-more-screen-logout-button' };

export const LogoutButton = ({ onPress }: { onPress: () => void }) => (
  <Button mode="outlined" testID={TEST.BUTTON} onPress={onPress}>
    Log me out
  </Button>
);
