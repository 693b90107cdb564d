/*
 * Shows the contact options below an optional heading and explanation from the route, and ends
 * with a button to the home tab. Pages that have narrowed down the problem pass both texts.
 */
import { View } from 'react-native';
import { TabRoutes, useNavigation, useRouteParams } from '@/core/navigation';
import { ColorfulHeading } from '@/components/display';
import { NavigationContainer } from '@/components/navigation-container';
import { Button, makeStyles, Typography } from '@/design-system/first';
import { ContactUs, useContactScreens } from '@/domains/support';
import { BroadbandRoutes } from '../routeNames';

/** The ways to contact the supplier, for problems that the questions can't solve. */
export function ContactScreen() {
  const styles = useStyles();
  const { openTabAtStart } = useNavigation();
  // The issue form passes an empty object. Both texts are then undefined and left out, and the
  // screen starts with the question of how to contact us.
  const { title, desc } = useRouteParams(BroadbandRoutes.Contact);
  return (
    <NavigationContainer title="Troubleshooting">
      <View style={styles.column}>
        {title && <ColorfulHeading size="h4">{title}</ColorfulHeading>}
        {desc && <Typography>{desc}</Typography>}
        <ColorfulHeading size="h4">Choose how you&apos;d like to contact us</ColorfulHeading>
        <ContactUs {...useContactScreens()}>
          <Button mode="outlined" onPress={() => openTabAtStart(TabRoutes.Home)}>
            Back to home
          </Button>
        </ContactUs>
      </View>
    </NavigationContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ column: { gap: spacing(2), padding: spacing(2) } }));
