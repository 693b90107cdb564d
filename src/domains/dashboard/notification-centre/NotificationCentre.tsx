/*
 * Shows the cards of the notification centre, or a placeholder, an error or an empty state
 * instead. Opening the screen starts a new fetch, but its result isn't used here: the cards, the
 * loading state and the error all come from useBrazeContentCards, which the bell and Home read as
 * well.
 */
import { useEffect } from 'react';
import { useGoBack } from '@/components/hooks';
import { GroupedListContainer } from '@/components/list-kit';
import { NavigationContainer } from '@/components/navigation-container';
import { IconButton, makeStyles } from '@/design-system/first';
import { CloseMediumIcon } from '@/design-system/icons';
import { fetchContentCards } from '../content-cards/contentCards';
import { useBrazeContentCards } from '../content-cards/useBrazeContentCards';
import { ErrorNotification, ShimmerNotification } from '../notifications/NotificationList';
import { NotificationCentreItem } from './NotificationCentreItem';
import { NotificationListEmpty } from './NotificationListEmpty';

export const TEST = { CLOSE: 'notification-centre-close' };

export function NotificationCentre() {
  const styles = useStyles();
  const { handleGoBack } = useGoBack();
  const { notificationCentreCards, loading, hasError } = useBrazeContentCards();
  // The cards that Home has loaded are shown meanwhile.
  useEffect(() => void fetchContentCards(), []);

  // The order of these checks matters. The empty state comes after loading and error, so that a
  // failed load isn't shown as having no messages. An error also hides any cards here, whereas
  // NotificationList on Home prefers the cards that it has.
  return (
    <NavigationContainer
      title="Notifications"
      onGoBack={null}
      headerRight={
        <IconButton testID={TEST.CLOSE} icon={CloseMediumIcon} label="Close" onPress={handleGoBack} />
      }
      contentStyle={styles.content}
    >
      {loading ? (
        <ShimmerNotification />
      ) : hasError ? (
        <ErrorNotification />
      ) : notificationCentreCards.length === 0 ? (
        <NotificationListEmpty />
      ) : (
        <GroupedListContainer mx={-16}>
          {notificationCentreCards.map((card) => (
            <NotificationCentreItem key={card.id} notification={card} />
          ))}
        </GroupedListContainer>
      )}
    </NavigationContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ content: { paddingHorizontal: spacing(2) } }));
