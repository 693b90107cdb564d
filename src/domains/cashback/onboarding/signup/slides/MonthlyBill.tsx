import { BillReductionIllustration } from '@/design-system/illustrations';
import { Blurb, Emphasis, pictureSize, Slide } from './Slide';

/** Explains that the cashback reduces the monthly bill. */
export const MonthlyBill = () => (
  <Slide picture={<BillReductionIllustration {...pictureSize()} />}>
    <Blurb>
      At the end of each month we'll add up all your earned cashback and{' '}
      <Emphasis>knock it off your bill!</Emphasis>
    </Blurb>
  </Slide>
);
