/*
 * Leads the customer through the introductory slides and reports to analytics when the screen
 * appears and when they get started. The index of the active slide drives both the dots and the
 * button. Swiping, pressing a dot and pressing Next all update it, and the last slide's button
 * hands over to the parent through onFinish.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { column, useColumnWidth } from '@/design-system/column';
import { Button, DynamicValue, makeDynamicStyles } from '@/design-system/first';
import { colors, colorsCommon, colorsDark } from '@/design-system/tokens';
import { Carousel, Pagination, type CarouselHandle } from '../../../shared/components/carousel';
import { useTrackCashbackNewServicePageViewed, useTrackCashbackNewServiceStarted } from '../../analytics';
import { MonthlyBill } from './MonthlyBill';
import { RetailerOffers } from './RetailerOffers';
import { Savings } from './Savings';

export const TEST = { SCREEN: 'signup-onboarding', SUBMIT: 'signup-onboarding-submit' };

/**
 * The order here is the order on screen. The length also sets the number of dots and decides which
 * slide is last.
 */
const slides = [RetailerOffers, MonthlyBill, Savings];

type Props = { onFinish: () => void; monthsExemptFromCharges: number };

/** Slides that introduce the card before the order. */
export function Onboarding({ onFinish, monthsExemptFromCharges }: Props) {
  const styles = useStyles();
  const width = useColumnWidth();
  const [active, setActive] = useState(0);
  const carousel = useRef<CarouselHandle>(null);
  const trackViewed = useTrackCashbackNewServicePageViewed();
  const trackStarted = useTrackCashbackNewServiceStarted();
  // The effect event lets the effect call the latest tracking function without listing it as a
  // dependency, so a new function on a later render doesn't report another view.
  const trackView = useEffectEvent(() => trackViewed());
  useEffect(() => trackView(), []);

  // Setting the index updates the dots and the button, but the carousel has to be moved through
  // its ref. Both are needed to stay in step.
  const show = (index: number) => {
    setActive(index);
    carousel.current?.snapToItem(index);
  };
  // With three slides, this is true at index 2, so show(active + 1) is never asked for index 3.
  const isLast = active === slides.length - 1;
  const start = () => {
    trackStarted();
    onFinish();
  };
  return (
    <SafeAreaView testID={TEST.SCREEN} style={styles.screen}>
      <ScrollView contentContainerStyle={styles.slides}>
        <Carousel
          ref={carousel}
          data={slides}
          renderItem={({ item: Slide }) => <Slide monthsExemptFromCharges={monthsExemptFromCharges} />}
          sliderWidth={width}
          itemWidth={width}
          onBeforeSnapToItem={setActive}
          label="About the Cashback Card"
        />
      </ScrollView>
      <View style={styles.actions}>
        <Pagination
          dotsLength={slides.length}
          activeDotIndex={active}
          onPressDot={show}
          inactiveDotOpacity={1}
          inactiveDotStyle={styles.dot}
        />
        <Button testID={TEST.SUBMIT} onPress={isLast ? start : () => show(active + 1)}>
          {isLast ? 'Get started' : 'Next'}
        </Button>
      </View>
    </SafeAreaView>
  );
}

const useStyles = makeDynamicStyles(({ spacing }) => ({
  screen: {
    flex: 1,
    backgroundColor: DynamicValue<string, string>(colorsCommon.brandPrimaryPurple, colorsDark.grey25),
  },
  dot: { borderColor: colors.purple300 },
  slides: { flexGrow: 1, justifyContent: 'center' },
  actions: {
    gap: spacing(3),
    ...column,
    padding: spacing(2),
  },
}));
