/*
 * Turns content cards into the notification rows on Home, or draws a placeholder or an error
 * notice instead. A row reports its card when it comes into view and passes a press on to
 * pressCard. The placeholder and the error notice also serve the notification centre.
 */
import { View } from 'react-native';
import type { ContentCard } from '@/core/platform/messaging';
import { Shimmer } from '@/components/loading';
import { InView } from '@/components/navigation-container';
import { Notification, TYPE, type NotificationType } from '@/components/rows';
import { DynamicValue, makeDynamicStyles } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';
import { logCardImpressionPerSession, pressCard } from '../content-cards/contentCards';

type Props = { brazeNotifications: readonly ContentCard[]; loading: boolean; error: boolean };

export function NotificationList({ brazeNotifications, loading, error }: Props) {
  if (loading) return <ShimmerNotification />;
  // An error counts only when there are no cards, so those from an earlier fetch stay visible
  // after a failed refresh.
  if (error && brazeNotifications.length === 0) return <ErrorNotification />;
  return brazeNotifications
    .filter(isComplete)
    .map((card) => <BrazeNotification key={card.id} notification={card} />);
}

/**
 * A card is left out if one of these is missing or empty, since its row would lack a key or a
 * text.
 */
const isComplete = ({ id, title, cardDescription }: ContentCard) => Boolean(id && title && cardDescription);

/** The types of rows by the status of a card. */
const rowTypes: Partial<Record<string, NotificationType>> = {
  NONE: TYPE.ROW,
  INFO: TYPE.INFORMATION,
  WARNING: TYPE.WARNING,
  ERROR: TYPE.ERROR,
  EMPTY: TYPE.EMPTY,
};

function BrazeNotification({ notification }: { notification: ContentCard }) {
  const { id, title, cardDescription, url, extras } = notification;
  const styles = useStyles();
  // A missing or unknown status gives a plain row. The match is exact: 'WARNING' gives a warning,
  // but 'warning' doesn't.
  const type = rowTypes[extras.status ?? ''] ?? TYPE.ROW;
  // The report is asked for each time the row comes into view; holding back repeats is left to
  // logCardImpressionPerSession. Without an address the row can't be pressed, so unlike in the
  // notification centre no click is reported.
  return (
    <InView onChange={(isVisible) => isVisible && logCardImpressionPerSession(id)}>
      <Notification
        testID={`notification-${id}`}
        type={type}
        style={type === TYPE.ROW && styles.plain}
        title={title}
        subtitle={cardDescription}
        onPress={url ? () => pressCard(notification) : undefined}
      />
    </InView>
  );
}

export const ErrorNotification = () => (
  <Notification
    type={TYPE.INFORMATION}
    title="We're getting your messages ready"
    subtitle="Please check again later"
  />
);

/**
 * Stands for a single notification, however many cards will come.
 */
export function ShimmerNotification() {
  const styles = useStyles();
  return (
    <Shimmer>
      <View style={styles.block} />
    </Shimmer>
  );
}

const useStyles = makeDynamicStyles((theme) => ({
  plain: { borderColor: DynamicValue(colors.purple100, colorsDark.grey300) },
  block: { height: 88, borderRadius: 16, opacity: 0.5, backgroundColor: theme.colors.surface },
}));
