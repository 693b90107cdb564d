import { type ReactNode, useRef } from 'react';
import { View, type ScrollViewInstance } from 'react-native';
import { useOrdersQuery } from '@/app/graphql/services.generated';
import { useNavigation } from '@/app/navigation';
import { ColorfulHeading } from '@/components/display';
import { useRefreshOnFocus } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { Notification } from '@/components/rows';
import { makeStyles, TextLink, Typography } from '@/design-system/first';
import { InformationMediumContainedIcon, PendingIcon, TickMediumContainedIcon } from '@/design-system/icons';
import { SupportRoutes } from '@/domains/support/routeNames';
import { useTrackBroadbandOnboardingChangeEngineerAppointmentClicked } from '../analytics';
import { BroadbandSupport } from '../services/BroadbandSupport';
import { BroadbandOrderCancellation } from './BroadbandOrderCancellation';
import { FeedbackSection } from './FeedbackSection';
import {
  checkIfAppointmentHasChanged,
  getBroadbandService,
  getDateObject,
  isAppointmentStatusUpdatesSupported,
  isFullFibre,
  isServiceConfirmed,
  isSubProductStatusSupported,
  mapAppointmentDetails,
  mapSubProducts,
  type OrderService,
} from './order';
import { AppointmentStatus, OrderDetails, OrderStatus } from './OrderStatus';

export const TEST = { SCREEN: 'broadband-order-in-progress' };

/** How an order of broadband is doing, until it is live. What else there is serves those whose order isn't known. */
export function BroadbandOrderInProgressScreen({ otherwise }: { otherwise: ReactNode }) {
  const scrollView = useRef<ScrollViewInstance>(null);
  const result = useOrdersQuery();
  useRefreshOnFocus(result);
  const service = getBroadbandService(result.data?.order);
  if (result.data && !service) return otherwise;
  return (
    <NavigationContainer title="Your broadband" scrollViewRef={scrollView}>
      <ResponseHandler data={result} title="Loading your broadband order">
        {service && <OrderBody service={service} onFormOpened={() => scrollView.current?.scrollToEnd()} />}
      </ResponseHandler>
    </NavigationContainer>
  );
}

function OrderBody({ service, onFormOpened }: { service: OrderService; onFormOpened: () => void }) {
  const styles = useStyles();
  const { navigate } = useNavigation();
  const trackChange = useTrackBroadbandOnboardingChangeEngineerAppointmentClicked();
  const read = (articleId: string) => () => navigate(SupportRoutes.SupportArticle, { articleId });
  const changeAppointment = () => {
    trackChange();
    navigate(SupportRoutes.SupportArticle, { articleId: '20SMlvhtdrPwVxrUoKbQ0J' });
  };
  const isConfirmed = isServiceConfirmed(service);
  const Icon = isConfirmed ? TickMediumContainedIcon : PendingIcon;
  const date = getDateObject(service);
  return (
    <View testID={TEST.SCREEN} style={styles.column}>
      <View style={styles.headline}>
        <Icon />
        <ColorfulHeading>{isConfirmed ? 'Order confirmed' : 'Order in progress'}</ColorfulHeading>
      </View>
      {isConfirmed && checkIfAppointmentHasChanged(service.fixedLineAppointment) && (
        <Notification
          type="INFORMATION"
          icon={InformationMediumContainedIcon}
          title="Your live date and engineer appointment date have changed"
        />
      )}
      {isConfirmed && date ? (
        <Typography>
          Your order is expected to go live by the end of the day on{' '}
          <Typography variant="bodyHighlight">{date.format('dddd, Do MMMM')}</Typography>
        </Typography>
      ) : (
        <Typography>
          We’ll be in touch once we’ve processed your order. This could take a few days, so don’t worry if you
          haven’t heard anything yet.
        </Typography>
      )}
      {isConfirmed && (
        <Progress
          service={service}
          onReadAboutVisit={read('sFDHHM1JFKLsKbAQqIg9h')}
          onChangeAppointment={changeAppointment}
        />
      )}
      <OrderDetails service={service} />
      <BroadbandOrderCancellation />
      <Typography>
        Get connected in minutes -{' '}
        <TextLink onPress={read('1H2M7bZrT6lgPWm9srFvKK')}>watch our router set-up video here</TextLink>
      </Typography>
      <BroadbandSupport />
      <FeedbackSection onFormOpened={onFormOpened} />
    </View>
  );
}

type ProgressProps = {
  service: OrderService;
  onReadAboutVisit: () => void;
  onChangeAppointment: () => void;
};

/** What the back office can tell: the engineer's visit and the parcels. */
function Progress({ service, onReadAboutVisit, onChangeAppointment }: ProgressProps) {
  const styles = useStyles();
  const appointment = isAppointmentStatusUpdatesSupported(service) && mapAppointmentDetails(service);
  const parcels = isSubProductStatusSupported(service) ? mapSubProducts(service) : [];
  const hasVisit = isAppointmentStatusUpdatesSupported(service) && isFullFibre(service);
  if (!appointment && parcels.length === 0 && !hasVisit) return null;
  return (
    <View style={styles.status}>
      <ColorfulHeading size="h4">Order status</ColorfulHeading>
      <Typography>Check back here for updates</Typography>
      {appointment && <AppointmentStatus {...appointment} onChange={onChangeAppointment} />}
      {hasVisit && (
        <TextLink onPress={onReadAboutVisit}>
          Here’s what to expect on the day of your engineer visit
        </TextLink>
      )}
      {parcels.map(({ type, ...parcel }) => (
        <OrderStatus key={type} {...parcel} />
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  column: { gap: spacing(3), padding: spacing(2) },
  headline: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  status: { gap: spacing(2) },
}));
