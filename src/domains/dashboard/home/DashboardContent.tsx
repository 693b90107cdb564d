import { View } from 'react-native';
import { ErrorBoundary } from '@/core/crash/ErrorBoundary';
import { NavigationContainer } from '@/components/navigation-container';
import { makeStyles } from '@/design-system/first';
import { BrazeSuggestedActionsList } from '../content-cards/BrazeSuggestedActionsList';
import { PopUps } from '../content-cards/PopUps';
import { NotificationBellButton } from '../notifications/NotificationBellButton';
import { Notifications } from '../notifications/Notifications';
import { ServicesCards } from '../prepay/ServicesCards';
import { QuickLinks } from '../quick-links/QuickLinks';
import { ServicesDashboard } from '../tiles/ServicesDashboard';
import { KeptHeight } from './KeptHeight';
import { useDashboard } from './useDashboard';

export const TEST = { SCREEN: 'dashboard-screen' };

/** The home screen. Each section loads its own data. */
export function DashboardContent() {
  const styles = useStyles();
  const { popups, suggestedActions, hasTiles, isLoading } = useDashboard();
  return (
    <NavigationContainer title="Home" collapsed={false} headerRight={<NotificationBellButton />}>
      <View testID={TEST.SCREEN} style={styles.sections}>
        <PopUps cards={popups} />
        <KeptHeight
          isLoading={isLoading}
          below={
            <>
              <QuickLinks />
              <View style={styles.actions}>
                <BrazeSuggestedActionsList suggestedActions={suggestedActions} />
              </View>
            </>
          }
        >
          <ErrorBoundary>
            <Notifications />
          </ErrorBoundary>
          <ErrorBoundary>{hasTiles && <ServicesDashboard />}</ErrorBoundary>
          <ErrorBoundary>{!isLoading && <ServicesCards />}</ErrorBoundary>
        </KeptHeight>
      </View>
    </NavigationContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  sections: { marginBottom: spacing(2) },
  actions: { paddingHorizontal: spacing(2) },
}));
