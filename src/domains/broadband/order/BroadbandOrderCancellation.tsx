/*
 * Draws an accordion about cancelling a previous provider's broadband, with a link to a support
 * article in its text. Expanding the accordion and pressing the link are reported as separate
 * events, so drawing the order screen alone reports neither of them.
 */
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { Accordion } from '@/components/accordion';
import { Separator } from '@/components/list-kit';
import { makeStyles, TextLink, Typography } from '@/design-system/first';
import { SupportRoutes } from '@/domains/support/routeNames';
import {
  useTrackBroadbandOnboardingCancelPreviousProviderInfoDisplayed,
  useTrackBroadbandTroubleshootingSupportButtonClicked,
} from '../analytics';

export function BroadbandOrderCancellation() {
  const styles = useStyles();
  const { navigate } = useNavigation();
  const trackDisplayed = useTrackBroadbandOnboardingCancelPreviousProviderInfoDisplayed();
  const trackClicked = useTrackBroadbandTroubleshootingSupportButtonClicked();
  // Runs on a press of the link inside the accordion's text. It navigates first and then reports
  // the press, and it waits for neither call.
  const readMore = () => {
    navigate(SupportRoutes.SupportArticle, { articleId: '6CQ65vRtbw328GKkXiOMv3' });
    trackClicked();
  };
  return (
    <View>
      <Accordion title="Cancelling your previous broadband" onExpandPress={() => trackDisplayed()}>
        <Typography style={styles.body}>
          You may need to contact your previous provider to let them know you’re switching. To find out if you
          do, <TextLink onPress={readMore}>click here.</TextLink>
        </Typography>
      </Accordion>
      <Separator />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  body: { paddingHorizontal: spacing(3), paddingBottom: spacing(3) },
}));
