/*
 * Offers help with broadband trouble on a card whose button opens a support article. Being
 * displayed and being pressed are reported as separate events. The card takes no props, so the
 * order screen and the list of services can both place it as it is.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { BubbleKit } from '@/components/bubble-kit';
import { ColorfulHeading } from '@/components/display';
import { Button, makeStyles, Typography } from '@/design-system/first';
import { HeadsetIcon } from '@/design-system/icons';
import { SupportRoutes } from '@/domains/support/routeNames';
import {
  useTrackBroadbandTroubleshootingSupportButtonClicked,
  useTrackBroadbandTroubleshootingSupportDisplayed,
} from '../analytics';

/** A card that opens the troubleshooting guide. */
export function BroadbandSupport() {
  const styles = useStyles();
  const { navigate } = useNavigation();
  const trackClicked = useTrackBroadbandTroubleshootingSupportButtonClicked();
  const trackDisplayed = useTrackBroadbandTroubleshootingSupportDisplayed();
  // An effect event calls the latest `trackDisplayed` without making that function a dependency of
  // the effect.
  const report = useEffectEvent(() => trackDisplayed());
  // The empty list ties the report to mounting. With `trackDisplayed` as a dependency, a new
  // function on a later render would count as another display.
  useEffect(() => report(), []);
  const open = () => {
    navigate(SupportRoutes.SupportArticle, {
      articleId: '1BtFGFpFX3B0mNfVhOrUTx',
      articleTitle: 'broadband-troubleshooting-guide',
    });
    trackClicked();
  };
  return (
    <BubbleKit.Container.Spaced>
      <View style={styles.card}>
        <View style={styles.title}>
          <HeadsetIcon />
          <ColorfulHeading size="h4" flexShrink={1}>
            Trouble with your broadband?
          </ColorfulHeading>
        </View>
        <Typography>Not to worry, we’ll guide you through some simple steps to get it working.</Typography>
        <Button mode="outlined" onPress={open}>
          Troubleshooting
        </Button>
      </View>
    </BubbleKit.Container.Spaced>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  card: { gap: spacing(2), padding: spacing(2) },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
}));
