/*
 * Lays out the home screen: notifications, service tiles, prepay cards, and last the quick links
 * with the suggested actions. `useDashboard` supplies the lists of cards and, for the first three
 * sections, a frame whose height tells when the section has something to show. Until then
 * `Sections` is told that the section is loading; the links have no such condition. The pop-ups
 * stand outside the sections, so they don't wait for them.
 */
import { View } from 'react-native';
import { ErrorBoundary } from '@/core/crash/ErrorBoundary';
import { Sections } from '@/components/display';
import { NavigationContainer } from '@/components/navigation-container';
import { makeStyles } from '@/design-system/first';
import { BrazeSuggestedActionsList } from '../content-cards/BrazeSuggestedActionsList';
import { PopUps } from '../content-cards/PopUps';
import { NotificationBellButton } from '../notifications/NotificationBellButton';
import { Notifications } from '../notifications/Notifications';
import { ServicesCards } from '../prepay/ServicesCards';
import { QuickLinks } from '../quick-links/QuickLinks';
import { ServicesDashboard } from '../tiles/ServicesDashboard';
import { useDashboard } from './useDashboard';

export const TEST = { SCREEN: 'dashboard-screen' };

/** The home screen. Each section loads its own data. */
export function DashboardContent() {
  const styles = useStyles();
  // `frame` is spread on the View around a section, and `hasHeight` from the same object ends that
  // section's loading, so the two must stay paired. The error boundary is inside the frame: if a
  // section's content throws, its frame and the other sections remain. With `hasTiles` false, the
  // frame of the tiles is drawn empty.
  const { popups, suggestedActions, hasTiles, notifications, tiles, prepay } = useDashboard();
  return (
    <NavigationContainer title="Home" collapsed={false} headerRight={<NotificationBellButton />}>
      <View testID={TEST.SCREEN} style={styles.sections}>
        <PopUps cards={popups} />
        <Sections
          sections={[
            {
              name: 'notifications',
              isLoading: !notifications.hasHeight,
              content: (
                <View {...notifications.frame}>
                  <ErrorBoundary>
                    <Notifications />
                  </ErrorBoundary>
                </View>
              ),
            },
            {
              name: 'tiles',
              isLoading: !tiles.hasHeight,
              content: (
                <View {...tiles.frame}>
                  <ErrorBoundary>{hasTiles && <ServicesDashboard />}</ErrorBoundary>
                </View>
              ),
            },
            {
              name: 'prepay',
              isLoading: !prepay.hasHeight,
              content: (
                <View {...prepay.frame}>
                  <ErrorBoundary>
                    <ServicesCards />
                  </ErrorBoundary>
                </View>
              ),
            },
            {
              name: 'links',
              content: (
                <>
                  <QuickLinks />
                  <View style={styles.actions}>
                    <BrazeSuggestedActionsList suggestedActions={suggestedActions} />
                  </View>
                </>
              ),
            },
          ]}
        />
      </View>
    </NavigationContainer>
  );
}

/**
 * The View with `actions` is drawn even when there are no suggested actions. It has padding only
 * at the sides, so it then takes up no height.
 */
const useStyles = makeStyles(({ spacing }) => ({
  sections: { marginBottom: spacing(2) },
  actions: { paddingHorizontal: spacing(2) },
}));
