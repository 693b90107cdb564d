/*
 * Shows fixed advice about a delayed order, with one button to the e-mail topics and one that
 * calls customer services. It loads nothing itself. The handler of the e-mail button comes from a
 * hook that is called inside the JSX, so that button can't be put behind a condition without first
 * moving the call to the top of the component.
 */
import { View } from 'react-native';
import { callCustomerServices } from '@/components/calling';
import { useNavigateOnPress } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { Button, makeStyles, Typography } from '@/design-system/first';
import { SupportRoutes } from '../routeNames';

/** Help for customers who are waiting for an order. */
export function GenericHelpScreen() {
  const styles = useStyles();
  return (
    <NavigationContainer title="Help">
      <View style={styles.column}>
        <Typography>
          If your order has been delayed, please check any letters or emails you&apos;ve received from us
          about your services going live.
        </Typography>
        <Typography>If you’re not sure, you can drop us a message or give us a call.</Typography>
        <Button onPress={useNavigateOnPress(SupportRoutes.EmailUsTopic)}>Email us</Button>
        <Button mode="outlined" onPress={callCustomerServices}>
          Call us
        </Button>
      </View>
    </NavigationContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ column: { gap: spacing(2), padding: spacing(2) } }));
