/*
 * Draws the screen for calling the supplier: the account number, the opening hours of member
 * services and two call buttons. The number for member services comes from the route, else from
 * the query, else from the build settings, so the button has one to call while the query is
 * loading or after it has failed. The hours are worked out while drawing, so they are as old as
 * the last draw.
 */
import { View } from 'react-native';
import { useRouteParams } from '@/core/navigation';
import { buildSettings } from '@/core/buildSettings';
import { useAccount } from '@/core/session/state/account';
import { BulletsList } from '@/components/bullets';
import { callNumber } from '@/components/calling';
import { useRefreshOnFocus } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { Button, makeStyles, Typography } from '@/design-system/first';
import { SupportRoutes } from '../routeNames';
import { useGetSupportPhoneNumbersQuery } from './callUs.generated';
import { supportServiceHours } from './ServiceOpeningHours';

/** The supplier's phone lines. They can be called before any response has arrived. */
export function CallUsScreen() {
  // The contact options pass `phoneCall` along. It is undefined if they had no answer about the
  // channels, and its number can be null.
  const { phoneCall } = useRouteParams(SupportRoutes.CallUs);
  const response = useGetSupportPhoneNumbersQuery();
  // Also draws the screen again, since the opening hours are today's.
  useRefreshOnFocus(response);
  // `||` also skips an empty number, which `??` would keep. If no source has a number, the press
  // handler below falls back to the build settings.
  const known = phoneCall?.number || response.data?.support?.phoneNumbers?.memberServices;
  return (
    <NavigationContainer title="Call us">
      <MembershipHeader />
      <CustomerServices
        onMemberServicePress={() => callNumber(known || buildSettings.customerServicesPhone)}
        onPrePaymentServicePress={() => callNumber(buildSettings.prepayEmergencyPhone)}
      />
    </NavigationContainer>
  );
}

function MembershipHeader() {
  const styles = useStyles();
  const { accountNumber } = useAccount();
  return (
    <View style={styles.header}>
      <Typography>Account number:</Typography>
      {accountNumber !== '' && <Typography variant="bodyHighlight">{accountNumber}</Typography>}
    </View>
  );
}

type Props = {
  onMemberServicePress: () => void;
  onPrePaymentServicePress: () => void;
};

/**
 * The first list has computed hours, such as `Open today 8:30am - 5:30pm` on a Wednesday. Those of
 * the pre-payment line are fixed text, so a change to `supportServiceHours` doesn't reach them.
 */
function CustomerServices({ onMemberServicePress, onPrePaymentServicePress }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.column}>
      <BulletsList
        elements={[
          supportServiceHours.memberServices.getServiceOpeningTimeTodayText(),
          <Typography key="account">
            Please have your <Typography variant="bodyHighlight">account number</Typography> ready.
          </Typography>,
          'Tap below to generate your unique number and skip the need to verify.',
        ]}
      />
      <Button onPress={onMemberServicePress}>Call Us</Button>
      <View style={styles.emergency}>
        <BulletsList
          elements={[
            'If you have a pre-payment meter emergency tap below',
            'Monday - Friday: 8:30am - 8pm\nSaturday: 9am - 4:30pm',
          ]}
        />
      </View>
      <Button onPress={onPrePaymentServicePress}>Pre-payment Emergency</Button>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  header: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', padding: spacing(3) },
  column: { gap: spacing(3), padding: spacing(2) },
  emergency: { marginTop: spacing(3) },
}));
