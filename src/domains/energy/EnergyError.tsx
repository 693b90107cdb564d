/*
 * Shows the shared error of the energy screens: a centred message with the buttons for help below
 * it. The message is also announced once it appears, from the same two constants that are
 * displayed, so the spoken and the visible text can't drift apart. The styles let the message take
 * the free height, which keeps the buttons at the bottom.
 */
import { View } from 'react-native';
import { useNavigateOnPress } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { Button, makeStyles, Typography } from '@/design-system/first';
import { ErrorIllustration } from '@/design-system/illustrations';
import { useAnnouncement } from '@/design-system/LiveText';
import { EnergyRoutes } from './routeNames';

export const TEST = { SCREEN: 'energy-error' };

const TITLE = 'Something went wrong';
const TEXT =
  'We’re working to get everything back up and running. Please try again later or if you would like to send us a meter reading get in touch.';

/** The error of all energy screens, with ways to get help. With `onTryAgain` it has a retry. */
export function EnergyError({ onTryAgain }: { onTryAgain?: () => void }) {
  const styles = useStyles();
  useAnnouncement(`${TITLE}. ${TEXT}`);
  // Both `useNavigateOnPress` calls sit in props of buttons that are rendered every time. Putting
  // one of these buttons behind a condition would change the order of hooks between renders. The
  // contact button is the filled one only while there is no retry to take that place.
  return (
    <View style={styles.column} testID={TEST.SCREEN}>
      <View style={styles.middle} role="alert">
        <ErrorIllustration />
        <Typography variant="h3" role="heading" textAlign="center" style={styles.title}>
          {TITLE}
        </Typography>
        <Typography textAlign="center">{TEXT}</Typography>
      </View>
      {onTryAgain && <Button onPress={onTryAgain}>Try again</Button>}
      <Button mode={onTryAgain ? 'outlined' : 'contained'} onPress={useNavigateOnPress(EnergyRoutes.Contact)}>
        Get in touch
      </Button>
      <Button mode="outlined" onPress={useNavigateOnPress(EnergyRoutes.Upsell)}>
        Not a QV energy customer?
      </Button>
    </View>
  );
}

/** Shown if a link opens a step of a reading while no meter is selected. */
export const NoMeterChosen = () => (
  <NavigationContainer title="Meter reading">
    <EnergyError />
  </NavigationContainer>
);

const useStyles = makeStyles(({ spacing }) => ({
  column: { flexGrow: 1, gap: spacing(2), padding: spacing(2) },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing(1) },
  title: { marginTop: spacing(2) },
}));
