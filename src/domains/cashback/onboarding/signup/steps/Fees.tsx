/*
 * Shows one of two fee summaries, chosen by what useCardFees returns: the free months with the
 * price after them, or the application fee with the monthly fee. The exempt months passed in are
 * only an input to that choice, because the offer's end date decides whether they count.
 */
import { formatPenceToPounds } from '@/components/formatters';
import { makeStyles, Typography } from '@/design-system/first';
import { MONTHLY_FEE_CURRENT, MONTHLY_FEE_PREVIOUS, SIGNUP_FEE_PENCE } from '../fees';
import { useCardFees } from '../useCardFees';
import { Section } from './Section';

/**
 * The current fee and the application fee share this format. The previous fee calls
 * formatPenceToPounds with its default arguments instead.
 */
const pounds = (pence: number) => formatPenceToPounds(pence, true, 0);

/** The card's fees. */
export function Fees({ monthsExemptFromCharges }: { monthsExemptFromCharges: number }) {
  const styles = useStyles();
  const { freeMonths, previousFeeUntil } = useCardFees(monthsExemptFromCharges);
  // With 6 exempt months and an offer that has ended, freeMonths is 0 and the ordinary fees below
  // appear.
  if (freeMonths > 0) {
    return (
      <Section title="Monthly fee">
        <Typography variant="h2">{freeMonths} months free</Typography>
        <Typography variant="small">{pounds(MONTHLY_FEE_CURRENT)} / month after</Typography>
        <Typography variant="small">
          Further details of the Cashback Card terms and all applicable fees and charges are outlined in the
          Terms & Conditions.
        </Typography>
      </Section>
    );
  }
  // previousFeeUntil is undefined once the new fee's start date is no longer ahead, and the note
  // in brackets then disappears.
  return (
    <Section title="Fees and ongoing charges">
      <Typography>One-off application fee:</Typography>
      <Typography variant="h2">{pounds(SIGNUP_FEE_PENCE)}</Typography>
      <Typography>Monthly fee</Typography>
      <Typography>
        <Typography variant="h2">{pounds(MONTHLY_FEE_CURRENT)}</Typography>{' '}
        <Typography style={styles.highlight}>/month</Typography>
        {previousFeeUntil && ` (${formatPenceToPounds(MONTHLY_FEE_PREVIOUS)} until ${previousFeeUntil}).`}
      </Typography>
      <Typography variant="small">We do not charge for additional cardholders.</Typography>
    </Section>
  );
}

const useStyles = makeStyles(({ typography }) => ({ highlight: { color: typography.heading } }));
