/*
 * Shows customers how far their broadband order has come. The screen queries the orders, picks out
 * the broadband service and hands it to the body, which chooses between a confirmed order with a
 * date and one that has merely been received. The rules for that choice, and the texts about the
 * visit and the parcels, come from `./order`, so this code mainly arranges them. The feedback form
 * at the bottom calls back up to the screen, because the screen owns the scroll view.
 */
import { type ComponentType, type ReactNode, useRef } from 'react';
import { View, type ScrollViewInstance } from 'react-native';
import { useOrdersQuery } from '@/core/graphql/services.generated';
import { useNavigation } from '@/core/navigation';
import { ColorfulHeading } from '@/components/display';
import { daysSince } from '@/components/formatters/ukTime';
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
import { OrderFeedback } from './OrderFeedback';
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

/** The state of a broadband order, until it is live. Shows `otherwise` if the back office has no such order. */
export function BroadbandOrderInProgressScreen({ otherwise }: { otherwise: ReactNode }) {
  // Lets the screen scroll to its end when the feedback form opens. It is null until the container
  // has attached it, hence the `?.` at the call.
  const scrollView = useRef<ScrollViewInstance>(null);
  const result = useOrdersQuery();
  useRefreshOnFocus(result);
  const service = getBroadbandService(result.data?.order);
  // Only a loaded answer without a broadband service leads to `otherwise`. Testing the service
  // alone would also show `otherwise` while nothing has been loaded yet. The return has to stay
  // below the hooks, which must run in the same order on each render.
  if (result.data && !service) return otherwise;
  return (
    <NavigationContainer title="Your broadband" scrollViewRef={scrollView}>
      <ResponseHandler data={result} title="Loading your broadband order">
        {service && <OrderBody service={service} onFormOpened={() => scrollView.current?.scrollToEnd()} />}
      </ResponseHandler>
    </NavigationContainer>
  );
}

type HeadlineProps = { icon: ComponentType; children: string };

/**
 * The prop is renamed to `Icon` because JSX takes a lower-case tag for a built-in element, not for
 * a variable.
 */
function Headline({ icon: Icon, children }: HeadlineProps) {
  const styles = useStyles();
  return (
    <View style={styles.headline}>
      <Icon />
      <ColorfulHeading>{children}</ColorfulHeading>
    </View>
  );
}

/** The state of an order that the supplier hasn't confirmed yet. */
export const OrderReceived = () => (
  <>
    <Headline icon={PendingIcon}>Order in progress</Headline>
    <Typography>
      We’ll be in touch once we’ve processed your order. This could take a few days, so don’t worry if you
      haven’t heard anything yet.
    </Typography>
  </>
);

/**
 * Mounted only once there is a service, so nothing in here has to handle a missing one.
 */
function OrderBody({ service, onFormOpened }: { service: OrderService; onFormOpened: () => void }) {
  const styles = useStyles();
  const { navigate } = useNavigation();
  const trackChange = useTrackBroadbandOnboardingChangeEngineerAppointmentClicked();
  // Returns a handler instead of navigating at once: `read(...)` is called while rendering, and
  // the function it returns runs on the press.
  const read = (articleId: string) => () => navigate(SupportRoutes.SupportArticle, { articleId });
  // No appointment is changed here. The press is reported, and then a support article opens.
  const changeAppointment = () => {
    trackChange();
    navigate(SupportRoutes.SupportArticle, { articleId: '20SMlvhtdrPwVxrUoKbQ0J' });
  };
  // Set only for a service in progress whose expected date can be read, since `isServiceConfirmed`
  // tests the same date. This one value therefore decides the branch below and supplies the date
  // printed in it.
  const date = isServiceConfirmed(service) ? getDateObject(service) : undefined;
  // Formatting drops the time of day, so that only the calendar date counts. If 3 June was
  // expected, a result of 0 days still reads "is expected", while a result of 1 reads "was
  // expected" and adds the apology.
  const isLate = date !== undefined && daysSince(date.format('YYYY-MM-DD')) > 0;
  return (
    <View testID={TEST.SCREEN} style={styles.column}>
      {date ? (
        <>
          <Headline icon={TickMediumContainedIcon}>Order confirmed</Headline>
          {checkIfAppointmentHasChanged(service.fixedLineAppointment) && (
            <Notification
              type="INFORMATION"
              icon={InformationMediumContainedIcon}
              title="Your live date and engineer appointment date have changed"
            />
          )}
          <Typography>
            Your order {isLate ? 'was' : 'is'} expected to go live by the end of the day on{' '}
            <Typography variant="bodyHighlight">{date.format('dddd, Do MMMM')}</Typography>
            {isLate && ". We're sorry that it's late. Please check any letters or emails from us."}
          </Typography>
          <Progress
            service={service}
            onReadAboutVisit={read('sFDHHM1JFKLsKbAQqIg9h')}
            onChangeAppointment={changeAppointment}
          />
        </>
      ) : (
        <OrderReceived />
      )}
      <OrderDetails service={service} />
      <BroadbandOrderCancellation />
      <Typography>
        Get connected in minutes -{' '}
        <TextLink onPress={read('1H2M7bZrT6lgPWm9srFvKK')}>watch our router set-up video here</TextLink>
      </Typography>
      <BroadbandSupport />
      <OrderFeedback onFormOpened={onFormOpened} />
    </View>
  );
}

/**
 * `Progress` gets its presses as callbacks, so it neither navigates nor tracks by itself.
 */
type ProgressProps = {
  service: OrderService;
  onReadAboutVisit: () => void;
  onChangeAppointment: () => void;
};

/** The states of the engineer's visit and of the parcels, if the back office reports them. */
function Progress({ service, onReadAboutVisit, onChangeAppointment }: ProgressProps) {
  const styles = useStyles();
  // False if the back office doesn't report on appointments, undefined if there is none to show,
  // and otherwise the texts. Both empty cases are falsy, so the checks below treat them alike.
  const appointment = isAppointmentStatusUpdatesSupported(service) && mapAppointmentDetails(service);
  // An empty list stands both for missing reports and for an order without known equipment. It is
  // independent of the appointment, so either part can show without the other.
  const parcels = isSubProductStatusSupported(service) ? mapSubProducts(service) : [];
  // Without this return, the heading and the invitation to check back would stand above nothing.
  if (!appointment && parcels.length === 0) return null;
  return (
    <View style={styles.status}>
      <ColorfulHeading size="h4">Order status</ColorfulHeading>
      <Typography>Check back here for updates</Typography>
      {appointment && <AppointmentStatus {...appointment} onChange={onChangeAppointment} />}
      {appointment && isFullFibre(service) && (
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
