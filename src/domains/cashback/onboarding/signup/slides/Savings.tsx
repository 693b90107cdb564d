/*
 * Presents the monthly fee, the typical yearly saving and any current promotion. The fee constants
 * supply the amounts, while useCardFees turns the number of exempt months into the free months and
 * dates. The optional parts appear independently, depending on which of these values are set.
 */
import { View } from 'react-native';
import { formatPenceToPounds } from '@/components/formatters';
import { makeStyles, Typography } from '@/design-system/first';
import { CardSavingsIllustration } from '@/design-system/illustrations';
import { colors } from '@/design-system/tokens';
import { ANNUAL_SAVINGS_PENCE, MONTHLY_FEE_CURRENT, MONTHLY_FEE_PREVIOUS } from '../fees';
import { useCardFees } from '../useCardFees';
import { Blurb, Emphasis, Note, pictureSize, Slide } from './Slide';

/**
 * Gives the amounts on this slide one common format.
 */
const pounds = (pence: number) => formatPenceToPounds(pence, true, 0);

/** Shows the card's monthly fee and what customers save. */
export function Savings({ monthsExemptFromCharges }: { monthsExemptFromCharges: number }) {
  const styles = useStyles();
  const { freeMonths, offerEnds, previousFeeUntil } = useCardFees(monthsExemptFromCharges);
  // The comparison with 0 matters: a bare freeMonths && would yield the number 0, which React
  // Native can't render outside a text. The star on the tag points to the last note below, which
  // has its own condition, offerEnds.
  const picture = (
    <View>
      <CardSavingsIllustration {...pictureSize()} />
      {freeMonths > 0 && (
        <View style={styles.tag}>
          <Typography variant="h4" style={styles.tagText}>
            Free for {freeMonths} months*
          </Typography>
        </View>
      )}
    </View>
  );
  return (
    <Slide picture={picture}>
      <Blurb>
        All this for just <Emphasis>{pounds(MONTHLY_FEE_CURRENT)} per month</Emphasis>
      </Blurb>
      {previousFeeUntil && (
        <Note>
          ({pounds(MONTHLY_FEE_PREVIOUS)} until {previousFeeUntil})
        </Note>
      )}
      <Note>
        Our average top Cashback Card customers{' '}
        <Typography variant="bodyHighlight" style={styles.savings}>
          save {pounds(ANNUAL_SAVINGS_PENCE)} per year!
        </Typography>
      </Note>
      {offerEnds && (
        <Note>
          * {pounds(MONTHLY_FEE_CURRENT)} / month after.{'\n'}
          Promotion expires {offerEnds}.
        </Note>
      )}
    </Slide>
  );
}

/**
 * The tag is placed relative to the View around the illustration, and its negative left lets it
 * stick out over the edge.
 */
const useStyles = makeStyles(({ spacing }) => ({
  tag: {
    position: 'absolute',
    top: 0,
    left: -spacing(1),
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(1),
    borderRadius: spacing(1),
    backgroundColor: colors.gold300,
    transform: [{ rotate: '-6deg' }],
  },
  tagText: { color: colors.gold900 },
  savings: { color: colors.green200 },
}));
