/*
 * Shows the winners of the latest draw in a card, as slides that the customer swipes through. The
 * draw's date decides the title, whether the hint about the daily announcement appears, and when
 * the carousel starts afresh. The card measures its inner width and hands it down, since the
 * slides are sized in numbers. The position in the carousel is kept beside the slides, so it goes
 * back to the first winner whenever they are mounted anew.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { formatPenceToPounds } from '@/components/formatters';
import { daysSince, ukTime } from '@/components/formatters/ukTime';
import { useColumnWidth } from '@/design-system/column';
import { Card, DynamicValue, makeDynamicStyles, surfaces, Typography } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import { Carousel, Pagination, type CarouselHandle } from '../../shared/components/carousel';
import { onSize } from '../../shared/components/onSize';
import { useTrackCashbackMagicTodaysWinnersCarouselSwiped } from '../analytics';
import { CardResponse } from '../CardResponse';
import { formatWinner } from './formatWinner';
import { NoWinners } from './NoWinners';
import type { useMagic } from './useMagic';

export const TEST = {
  SCREEN: 'daily-winners-screen',
  LAYOUT: 'daily-winners-layout',
  WINNERS: 'daily-winners',
  EMPTY: 'daily-winners-empty',
};

/** A draw of eleven o'clock is today's until the next one. */
function getTitle(drawDate: string | null | undefined) {
  // Without a date, as before the first response, this counts as day 0 and gives "Today's
  // Winners". With 3 days it gives the date in UK time, in the form "Winners from Mon 3rd Jun".
  const days = drawDate ? daysSince(drawDate) : 0;
  if (days < 1) return "Today's Winners";
  // Days can be above zero only if there is a date, which is why the assertion on drawDate holds
  // here.
  return days === 1
    ? "Yesterday's Winners"
    : `Winners from ${ukTime(Date.parse(drawDate!)).format('ddd Do MMM')}`;
}

type Props = { result: ReturnType<typeof useMagic>['winners']; walletId: string };

/** The winners of the latest draw. */
export function DailyWinners({ result, walletId }: Props) {
  const styles = useStyles();
  // An estimate of the card's width, until it is measured.
  const [width, setWidth] = useState(useColumnWidth() - 64);
  // Both are undefined until there is data, and also if the field is null. The title then falls
  // back to today's, while the whole result goes to CardResponse along with the content.
  const { drawDate, winners } = result.data?.cbcInsightsMagicWinners ?? {};
  return (
    <Card testID={TEST.SCREEN} style={styles.card}>
      <View>
        <Typography variant="h5" role="heading">
          {getTitle(drawDate)}
        </Typography>
        {(!drawDate || daysSince(drawDate) < 2) && (
          <Typography variant="small">Winners announced at 11:00am every day!</Typography>
        )}
      </View>
      <View testID={TEST.LAYOUT} onLayout={onSize((layout) => setWidth(layout.width))}>
        <CardResponse testID={TEST.WINNERS} data={result}>
          {winners?.length ? (
            // The key resets the carousel when there is a new draw.
            <Winners key={drawDate} winners={winners} width={width} walletId={walletId} />
          ) : (
            <NoWinners testID={TEST.EMPTY}>No winners today</NoWinners>
          )}
        </CardResponse>
      </View>
    </Card>
  );
}

type Winner = { name: string; location?: string | null; amount: number };

function Winners({
  winners,
  width,
  walletId,
}: {
  winners: readonly Winner[];
  /**
   * The width of the carousel. A slide is 32 narrower, so 311 gives slides of 279, and it is kept
   * at 1 or more for very narrow layouts.
   */
  width: number;
  walletId: string;
}) {
  const styles = useStyles();
  const slides = useRef<CarouselHandle>(null);
  const [place, setPlace] = useState(0);
  const track = useTrackCashbackMagicTodaysWinnersCarouselSwiped();
  // Runs when the carousel reports the slide on which it came to rest. A report of the current
  // slide is dropped, so that a swipe that springs back neither counts as an event nor renders
  // again. A press on a dot just moves the carousel: the active dot changes when the carousel
  // reports its new slide here.
  const settle = (index: number) => {
    if (index === place) return;
    track({}, { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] });
    setPlace(index);
  };
  return (
    <>
      <Carousel
        ref={slides}
        testID={TEST.WINNERS}
        label="Winners"
        data={winners}
        sliderWidth={width}
        itemWidth={Math.max(1, width - 32)}
        onSnapToItem={settle}
        renderItem={({ item }) => (
          <View style={styles.slide}>
            <Typography variant="h5" textAlign="center" numberOfLines={1} maxFontSizeMultiplier={1.3}>
              {formatWinner(item)}
            </Typography>
            <Typography>Won</Typography>
            <Typography variant="h1" numberOfLines={1} style={styles.amount}>
              {formatPenceToPounds(item.amount)}
            </Typography>
          </View>
        )}
      />
      {winners.length > 1 && (
        <Pagination
          label="Winner"
          dotsLength={winners.length}
          activeDotIndex={place}
          onPressDot={(index) => slides.current?.snapToItem(index)}
          style={styles.dots}
        />
      )}
    </>
  );
}

/**
 * The slide's margin on both sides keeps the borders of neighbouring slides apart, and the card
 * cuts off what reaches over its edge.
 */
const useStyles = makeDynamicStyles((theme) => ({
  card: { gap: theme.spacing(2), overflow: 'hidden', backgroundColor: surfaces.card },
  slide: {
    alignItems: 'center',
    gap: theme.spacing(0.5),
    marginHorizontal: 6,
    padding: theme.spacing(2),
    borderWidth: 1,
    borderRadius: 16,
    borderColor: DynamicValue(colors.grey100, colorsDark.grey300),
  },
  amount: { color: DynamicValue(colors.green600, colorsDark.green600) },
  dots: { marginTop: theme.spacing(2) },
}));
