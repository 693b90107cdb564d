/*
 * Lists the services as rows that lead to their screens. Energy, mobile and broadband are there
 * from the start, while home phone and insurance depend on flags from useServices, which also
 * supplies the subtitles. The insurance row loads its own data, and does so only once it is shown.
 */
import { BubbleKit } from '@/components/bubble-kit';
import { NavigationContainer } from '@/components/navigation-container';
import { Box } from '@/design-system/second';
import { FixedLineRoutes } from '@/domains/broadband/routeNames';
import { EnergyRoutes } from '@/domains/energy/routeNames';
import { MobileRoutes } from '../routeNames';
import { ServiceIcon, serviceLooks } from '../tiles/ServiceIcon';
import { InsuranceServiceNavigateRow } from './InsuranceServiceNavigateRow';
import { useServices } from './useServices';

/**
 * The tests build some of these IDs from a prefix, as in service-tab-home-phone, so the pattern
 * has to be kept.
 */
export const TEST = {
  LIST: 'services-page',
  ENERGY: 'service-tab-energy',
  MOBILE: 'service-tab-mobile',
  BROADBAND: 'service-tab-broadband',
  HOME_PHONE: 'service-tab-home-phone',
};

const { Container, Row } = BubbleKit;

/** The list of the supplier's services, with the state of the customer's orders. */
export function ServicesScreen() {
  const { open, homePhone, ...subtitles } = useServices();
  // Built once, then placed in one of two positions below. It is false, which renders nothing, if
  // home phone isn't offered.
  const homePhoneRow = homePhone.isOffered && (
    <Row.Navigate
      testID={TEST.HOME_PHONE}
      title="Home Phone"
      subtitle={subtitles.homePhoneSubtitle}
      left={<ServiceIcon {...serviceLooks.homePhone} />}
      onPress={open(FixedLineRoutes.HomePhoneList)}
    />
  );
  // Home phone normally stands between broadband and insurance. With isLate it goes below
  // insurance instead, so its arrival doesn't push down a row that the customer may be about to
  // press. The two conditions on isLate exclude each other, so the row can't appear twice.
  return (
    <NavigationContainer title="Services" collapsed={false}>
      <Box m="$4" mb="$0">
        <Container.Spaced testID={TEST.LIST}>
          <Row.Navigate
            testID={TEST.ENERGY}
            title="Energy"
            subtitle={subtitles.energySubtitle}
            left={<ServiceIcon {...serviceLooks.energy} />}
            onPress={open(EnergyRoutes.SubmitAReading)}
          />
          <Row.Navigate
            testID={TEST.MOBILE}
            title="Mobile"
            subtitle={subtitles.mobileSubtitle}
            left={<ServiceIcon {...serviceLooks.mobile} />}
            onPress={open(MobileRoutes.List)}
          />
          <Row.Navigate
            testID={TEST.BROADBAND}
            title="Broadband"
            subtitle={subtitles.broadbandSubtitle}
            left={<ServiceIcon {...serviceLooks.broadband} />}
            onPress={open(FixedLineRoutes.BroadbandList)}
          />
          {!homePhone.isLate && homePhoneRow}
          {homePhone.isReady && <InsuranceServiceNavigateRow />}
          {homePhone.isLate && homePhoneRow}
        </Container.Spaced>
      </Box>
    </NavigationContainer>
  );
}
