import { useEffect } from 'react';
import { ListKit } from '@/components/list-kit';
import { useGoBack } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { IconButton, makeStyles } from '@/design-system/first';
import { CloseMediumIcon } from '@/design-system/icons';
import { fetchContentCards } from '../cards/contentCards';
import { useBrazeContentCards } from '../cards/useBrazeContentCards';
import { ErrorNotification, ShimmerNotification } from '../notifications/NotificationList';
import { NotificationCentreItem } from './NotificationCentreItem';
import { NotificationListEmpty } from './NotificationListEmpty';

export const TEST = { SCREEN: 'notification-centre', CLOSE: 'notification-centre-close' };

export function NotificationCentre() {
  const styles = useStyles();
  const { handleGoBack } = useGoBack();
  const { notificationCentreCards, loading, hasError } = useBrazeContentCards();
  useEffect(() => void fetchContentCards(), []);

  const isSettled = !loading && !hasError;
  return (
    <NavigationContainer
      title="Notifications"
      onGoBack={null}
      headerRight={
        <IconButton testID={TEST.CLOSE} icon={CloseMediumIcon} label="Close" onPress={handleGoBack} />
      }
      contentStyle={!isSettled && styles.padded}
    >
      {loading && <ShimmerNotification />}
      {hasError && <ErrorNotification />}
      {isSettled && notificationCentreCards.length === 0 && <NotificationListEmpty />}
      <ListKit.Container.Grouped testID={TEST.SCREEN}>
        {notificationCentreCards.map((card) => (
          <NotificationCentreItem key={card.id} notification={card} />
        ))}
      </ListKit.Container.Grouped>
    </NavigationContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ padded: { paddingHorizontal: spacing(2) } }));
