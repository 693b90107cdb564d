/*
 * Centres an illustration, a heading and a hint in the free space; NotificationCentre shows it
 * when loading has ended without an error and without cards.
 */
import { ColorfulHeading } from '@/components/display';
import { Box, Text } from '@/design-system/second';
import { NotificationsIllustration } from '@/design-system/illustrations';

export const NotificationListEmpty = () => (
  <Box flex={1} alignItems="center" justifyContent="center" p="$4">
    <NotificationsIllustration />
    <ColorfulHeading size="h3" textAlign="center" my="$2">
      We're improving how you receive messages in the QV app
    </ColorfulHeading>
    <Text textAlign="center" m="$2">
      Check back again soon for new updates
    </Text>
  </Box>
);
