/*
 * Tells the customer that the Direct Debit was set up, and reports it to analytics when the screen
 * opens. The Done button and Android's back button share one way out, which first resets the Home
 * tab and then shows the payments screen, so neither leads back into the finished steps.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { TabRoutes, useNavigation } from '@/core/navigation';
import { ResponsiveImage } from '@/components/display';
import { useAndroidBackButton } from '@/components/hooks';
import { makeStyles } from '@/design-system/first';
import { SuccessIllustration } from '@/design-system/illustrations';
import { Box, Button, Center, Heading, Text } from '@/design-system/second';
import { useTrackDirectDebitSetupSucceeded } from '../analytics';
import { BillsRoutes } from '../routeNames';

export const TEST = 'direct-debit-setup-success-screen';

const SIZES = { 0: { width: 150, height: 150 }, 641: { width: 266, height: 266 } };

export function DirectDebitSetupSuccess() {
  const styles = useStyles();
  const { navigate, openTabAtStart } = useNavigation();
  const track = useTrackDirectDebitSetupSucceeded();
  // As an effect event this sees the latest `track`, while the effect keeps an empty dependency
  // list and doesn't report again on later renders.
  const trackSuccess = useEffectEvent(() => track());
  useEffect(() => trackSuccess(), []);

  const finish = () => {
    // Closes the finished steps in the Home tab.
    openTabAtStart(TabRoutes.Home);
    // Has to come last, so that the customer ends on the payments screen and not on Home.
    navigate(BillsRoutes.Payments);
  };
  useAndroidBackButton(() => {
    finish();
    // Marks the press as handled, so that the usual step back doesn't follow.
    return true;
  });
  return (
    <SafeAreaView testID={TEST} style={styles.screen}>
      <ScrollView contentContainerStyle={styles.page}>
        <Center flexGrow={1}>
          <ResponsiveImage source={SuccessIllustration} sizes={SIZES} />
        </Center>
        <Heading size="h2" textAlign="center">
          All done
        </Heading>
        <Box p="$4" gap="$4" borderRadius="$xl" bg="$purple75" _dark={{ bg: '$darkGrey200' }}>
          <Text role="alert">Your Direct Debit has been successfully updated.</Text>
          <Text>
            Please note: depending on when you updated your Direct Debit, we may use your previous payment
            method for any pending bills.
          </Text>
        </Box>
      </ScrollView>
      <Button onPress={finish} style={styles.done}>
        Done
      </Button>
    </SafeAreaView>
  );
}

/**
 * The page grows to the full height, which gives the centred illustration room. The button lies
 * outside the scroll view and stays in sight.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.surface },
  page: { flexGrow: 1, gap: spacing(3), padding: spacing(2) },
  done: { margin: spacing(2), marginTop: spacing(1) },
}));
