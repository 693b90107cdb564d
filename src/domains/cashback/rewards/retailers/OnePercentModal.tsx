/*
 * Shows a page of fixed text on how cashback works at shops that aren't partners. It loads nothing
 * and takes no props, and the one control it adds is the close button in the header, which goes
 * back to the screen before.
 */
import { NavigationContainer } from '@/components/navigation-container';
import { useGoBack } from '@/components/hooks';
import { IconButton, makeStyles, Typography } from '@/design-system/first';
import { CloseMediumIcon } from '@/design-system/icons';
import { View } from 'react-native';

/**
 * Exported so that tests can find the page without repeating the id.
 */
export const TEST = { SCREEN: 'cashback-retailers-one-percent-modal' };

/** Explains the cashback at shops that aren't partners. */
export function OnePercentModal() {
  const styles = useStyles();
  const { handleGoBack } = useGoBack();
  // The empty view on the left takes the place of the container's own back button, so that only
  // the close button remains. The figures in the list depend on each other: 1% of £500 is £5, of
  // £1,000 is £10 and of £1,500 is £15, so a new spending limit needs a new maximum too. The
  // asterisk after "shop" refers to the small print at the end, and one must not go without the
  // other.
  return (
    <NavigationContainer
      title="1% cashback"
      headerLeft={<View />}
      headerRight={<IconButton icon={CloseMediumIcon} label="Close" onPress={handleGoBack} />}
    >
      <View testID={TEST.SCREEN} style={styles.page}>
        <Typography variant="h4" role="heading">
          How does it work?
        </Typography>
        <Typography>
          The best way to maximise your cashback earnings is to spend with our Retail Partners, but wherever
          you shop*, you'll earn cashback!
        </Typography>
        <Typography>
          The amount you can save depends on the number of qualifying bundle services you have live when you
          spend:
        </Typography>
        <View style={styles.bullets}>
          <Typography>
            • With 1 live Bundle Service, you’ll earn 1% on your first £500 of monthly spend - up to a maximum
            of £5
          </Typography>
          <Typography>
            • With 2 or 3 live Bundle Services, you’ll earn 1% on your first £1,000 of monthly spend - up to a
            maximum of £10 per month
          </Typography>
          <Typography>
            • If you have 4 live Bundle Services with QV, you’ll earn 1% on your first £1,500 of monthly spend
            - up to a maximum of £15 per month
          </Typography>
        </View>
        <Typography>
          1% cashback (on/at non-Retail Partners) will be withheld if bills are not paid on time.
        </Typography>
        <Typography variant="small">
          * A small number of reasonable exclusions apply to earning 1% cashback, including things like making
          investments, paying off credit cards, or buying foreign currency. For the full details, please see
          our Terms and Conditions.
        </Typography>
      </View>
    </NavigationContainer>
  );
}

/**
 * The bullets are characters in the text, so this padding moves a whole item, and its wrapped
 * lines start below the bullet.
 */
const useStyles = makeStyles((theme) => ({
  page: { gap: theme.spacing(2), padding: theme.spacing(2) },
  bullets: { gap: theme.spacing(1), paddingLeft: theme.spacing(1) },
}));
