import { View } from 'react-native';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { makeStyles, Typography } from '@/design-system/first';
import { useBrazeContentCards } from '../content-cards/useBrazeContentCards';
import { AppWideAlert } from './AlertBanner';
import { NotificationList } from './NotificationList';

/** The notifications on Home. Without the bell in the header, they include the cards of the notification centre. */
export function Notifications() {
  const styles = useStyles();
  const hasBell = useBooleanFlagValue(FeatureId.SERVICE_DASHBOARD_AND_HOME_PAGE, false);
  const { notificationCards, notificationCentreCards, loading, hasError } = useBrazeContentCards();
  const rows = hasBell ? notificationCards : [...notificationCentreCards, ...notificationCards];
  const hasList = loading || hasError || rows.length > 0;
  return (
    <View style={styles.section}>
      {/* Adds the section's gap above the first notification. */}
      <View />
      {!hasBell && hasList && (
        <Typography variant="h4" role="heading">
          Notifications
        </Typography>
      )}
      <AppWideAlert />
      <NotificationList brazeNotifications={rows} loading={loading} error={hasError} />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  section: { gap: spacing(2), paddingHorizontal: spacing(2) },
}));
