/*
 * Holds the offers for customers without broadband or a home phone. Both fill the same frame with
 * a title and their own content, but they lead to different places: the broadband offer opens the
 * route for adding a service, and the home phone offer starts a call to customer services.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { buildSettings } from '@/core/buildSettings';
import { BulletsList } from '@/components/bullets';
import { callCustomerServices } from '@/components/calling';
import { useNavigateOnPress } from '@/components/hooks';
import { Button, makeStyles, Typography } from '@/design-system/first';
import { FixedLineRoutes } from '../routeNames';

/**
 * Both offers carry this id, so finding it shows that there is an offer but not which one. The
 * title tells them apart.
 */
export const TEST = { CONTAINER: 'BroadbandNoServicesContainer' };

function Offer({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View testID={TEST.CONTAINER} style={styles.column}>
      <Typography variant="h4" role="heading" textAlign="center">
        {title}
      </Typography>
      {children}
    </View>
  );
}

/**
 * `useNavigateOnPress` is a hook called inside the JSX, so it runs on each render. Use this as an
 * element, `<NoBroadband />`: a conditional call as a plain function would change the order of the
 * caller's hooks.
 */
export const NoBroadband = () => (
  <Offer title="Over 300,000 customers trust us as their Broadband provider">
    <Typography>
      Our Broadband packages come with average download speeds ranging from{' '}
      <Typography variant="bodyHighlight">38Mbps</Typography> (Ultra) all the way to a whopping{' '}
      <Typography variant="bodyHighlight">500Mbps</Typography> (Full Fibre). Simply choose the fastest
      connection available to your home to suit you and your household&apos;s needs.
    </Typography>
    <BulletsList
      elements={['Free connection.', 'Unlimited data.', 'Access to Halvenet for an extra monthly charge.']}
    />
    <Button onPress={useNavigateOnPress(FixedLineRoutes.BroadbandAddNewService)}>
      Get your QV broadband
    </Button>
  </Offer>
);

/**
 * The number in the text is read from the build settings, so the wording needs no edit when that
 * setting changes.
 */
export const NoHomePhone = () => (
  <Offer title="Over 300,000 customers trust us as their Home Phone provider">
    <Typography>
      Our Home Phone service is included with our broadband packages and comes with great value call rates. If
      you make lots of calls, we also have optional add-ons to help you save – like our Dunmarle add-on that
      gives you unlimited calls in the UK for a low monthly charge.
    </Typography>
    <BulletsList
      elements={[
        'Great value calls.',
        'Free calls to other QV customers.',
        'Free features such as Caller Display.',
      ]}
    />
    <Typography>
      Just give us a call on{' '}
      <Typography variant="bodyHighlight">{buildSettings.customerServicesPhone}</Typography> and we&apos;ll
      help you find the perfect broadband and home phone package.
    </Typography>
    <Button onPress={callCustomerServices}>Call us now</Button>
  </Offer>
);

const useStyles = makeStyles(({ spacing }) => ({ column: { gap: spacing(2), padding: spacing(2) } }));
