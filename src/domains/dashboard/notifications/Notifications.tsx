import { View } from 'react-native';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { makeStyles, Typography } from '@/design-system/first';
import { useBrazeContentCards } from '../content-cards/useBrazeContentCards';
import { AppWideAlert } from './AlertBanner';
import { NotificationList } from './NotificationList';

/** Without a bell in the header, what belongs to the notification centre shows here as well. */
export function Notifications() {
  const styles = useStyles();
  const hasBell = useBooleanFlagValue(FeatureId.SERVICE_DASHBOARD_AND_HOME_PAGE, false);
  const { notificationCards, notificationCentreCards, loading, hasError } = useBrazeContentCards();
  const rows = hasBell ? notificationCards : [...notificationCentreCards, ...notificationCards];
  const hasList = loading || hasError || rows.length > 0;
  return (
    <View style={styles.section}>
      {/* Where there is anything, it stands as far from the header as from what follows. */}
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
