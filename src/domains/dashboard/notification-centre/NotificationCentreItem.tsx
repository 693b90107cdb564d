import { useRef } from 'react';
import { logCardImpression, type ContentCard } from '@/core/platform/messaging';
import { ListKit } from '@/components/list-kit';
import { InView } from '@/components/navigation-container';
import { pressCard } from '../content-cards/contentCards';

export function NotificationCentreItem({ notification }: { notification: ContentCard }) {
  const { id, title, cardDescription, url } = notification;
  const wasSeen = useRef(false);
  const see = (isVisible: boolean) => {
    if (!isVisible || wasSeen.current) return;
    wasSeen.current = true;
    // Each time that the centre is opened, unlike on Home.
    logCardImpression(id);
  };
  return (
    <InView onChange={see}>
      <ListKit.Row.Navigate
        testID={`notification-centre-${id}`}
        title={title}
        subtitle={cardDescription}
        onPress={() => pressCard(notification)}
        // Whoever sends a card without an address still wants to know of the press, but it leads nowhere.
        {...(!url && { right: null })}
      />
    </InView>
  );
}
