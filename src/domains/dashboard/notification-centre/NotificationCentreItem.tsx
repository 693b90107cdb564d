import { useRef } from 'react';
import { logCardImpression, type ContentCard } from '@/core/platform/messaging';
import { InView } from '@/components/navigation-container';
import { NavigateRow } from '@/components/rows';
import { pressCard } from '../content-cards/contentCards';

export function NotificationCentreItem({ notification }: { notification: ContentCard }) {
  const { id, title, cardDescription, url } = notification;
  const wasSeen = useRef(false);
  const see = (isVisible: boolean) => {
    if (!isVisible || wasSeen.current) return;
    wasSeen.current = true;
    // Reported at each visit, unlike on Home.
    logCardImpression(id);
  };
  return (
    <InView onChange={see}>
      <NavigateRow
        testID={`notification-centre-${id}`}
        title={title}
        subtitle={cardDescription}
        onPress={() => pressCard(notification)}
        // A press on a card without an address is reported too, but opens nothing.
        {...(!url && { right: null })}
      />
    </InView>
  );
}
