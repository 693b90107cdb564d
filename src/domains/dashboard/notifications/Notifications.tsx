import { View } from 'react-native';
import { useBooleanFlagValue } from '@/app/flags';
import { makeStyles, Typography } from '@/design-system/first';
import { useBrazeContentCards } from '../cards/useBrazeContentCards';
import { AppWideAlert } from './AlertBanner';
import { NotificationList } from './NotificationList';

/** Without a bell in the header, what belongs to the notification centre shows here as well. */
export function Notifications() {
  const styles = useStyles();
  const hasBell = useBooleanFlagValue('service_dashboard_and_home_page', false);
  const { notificationCards, notificationCentreCards, loading, hasError } = useBrazeContentCards();
  return (
    <View style={styles.section}>
      {!hasBell && (
        <Typography variant="h4" role="heading" gutterBottom>
          Notifications
        </Typography>
      )}
      <AppWideAlert />
      <NotificationList
        brazeNotifications={hasBell ? notificationCards : [...notificationCentreCards, ...notificationCards]}
        loading={loading}
        error={hasError}
      />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ section: { paddingHorizontal: spacing(2) } }));
