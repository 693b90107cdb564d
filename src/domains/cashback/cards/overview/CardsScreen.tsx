/*
 * Lays out a carousel, its dots and the settings of the card in the centre. The selection lives in
 * useCards: the carousel reports the start and end of a move there, and activeSlideIndex,
 * focusedCard and isMoving come back as props. Side cards and dots don't set the index but ask the
 * carousel to move.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { EmptyPage } from '@/components/empty-page';
import { useColumnWidth } from '@/design-system/column';
import { DynamicValue, makeDynamicStyles, Pressable } from '@/design-system/first';
import { NoCardIllustration } from '@/design-system/illustrations';
import { colorsCommon, colorsDark } from '@/design-system/tokens';
import { Carousel, Pagination, type CarouselHandle } from '../../shared/components/carousel';
import { CardFace } from '../face/CardFace';
import { CardRows } from './CardRows';
import { Loading } from './Loading';
import type { useCards } from './useCards';

/**
 * CARD is a prefix to which the card's id is added, for example cashback-cards-card_w-2005-card.
 */
export const TEST = {
  SCREEN: 'cashback-cards-screen',
  CAROUSEL: 'cashback-cards-carousel',
  CARD: 'cashback-cards-card',
};

/** A carousel of the wallet's cards. Below it are the settings of the card in the centre. */
export function CardsScreen(screen: ReturnType<typeof useCards>) {
  const styles = useStyles();
  // Gives the side cards and the dots access to snapToItem. The optional chaining covers a press
  // while no carousel is mounted.
  const carousel = useRef<CarouselHandle>(null);
  // A card takes this width less 120, kept between 200 and 360: a column of 375 gives 255, one of
  // 300 gives 200 instead of 180, and one of 600 gives 360 instead of 480.
  const width = useColumnWidth();
  const { cards, activeSlideIndex, focusedCard, isMoving } = screen;
  // Comes after the hooks, which must run in the same order whether or not the wallet has cards.
  // Below this check focusedCard is known to exist.
  if (!focusedCard) {
    return (
      <EmptyPage testID={TEST.SCREEN} picture={NoCardIllustration}>
        There are no cards in this wallet.
      </EmptyPage>
    );
  }
  // While the carousel moves, Loading replaces the rows, so no setting can be pressed for a card
  // that is leaving the centre. The key on CardRows starts it afresh for another card, so wallet
  // states held inside it don't carry over.
  return (
    <View testID={TEST.SCREEN} style={styles.page}>
      <Carousel
        ref={carousel}
        testID={TEST.CAROUSEL}
        label="Your cards"
        data={cards}
        keyExtractor={({ id }) => id}
        sliderWidth={width}
        itemWidth={Math.max(200, Math.min(360, width - 120))}
        inactiveSlideOpacity={0.5}
        onBeforeSnapToItem={screen.onScrollStart}
        onSnapToItem={screen.onScrollEnd}
        renderItem={({ item, index }) => {
          // The centre card gets onActivate, while a side card is wrapped in a Pressable that
          // merely selects it. Activating a card therefore takes a press after it has reached the
          // centre.
          const face = { testID: `${TEST.CARD}_${item.id}`, card: item };
          // A press on a card at the side moves it to the centre.
          return index === activeSlideIndex ? (
            <CardFace {...face} onActivate={() => screen.activate(item)} />
          ) : (
            <Pressable
              aria-label={`Show the card ending ${item.last4Digits}`}
              onPress={() => carousel.current?.snapToItem(index)}
            >
              <CardFace {...face} />
            </Pressable>
          );
        }}
      />
      <Pagination
        dotsLength={cards.length}
        activeDotIndex={activeSlideIndex}
        label="Card"
        onPressDot={(index) => carousel.current?.snapToItem(index)}
        inactiveDotOpacity={0.4}
        inactiveDotStyle={styles.dot}
        style={styles.dots}
      />
      <View style={styles.rows}>
        {isMoving ? <Loading /> : <CardRows key={focusedCard.id} {...screen} card={focusedCard} />}
      </View>
    </View>
  );
}

/**
 * The suffix 80 adds an alpha of about one half (128 of 255) to the colour, which works as long as
 * the token is a six-digit hex value.
 */
const useStyles = makeDynamicStyles((theme) => ({
  page: { paddingVertical: theme.spacing(2) },
  dots: { marginTop: theme.spacing(2) },
  dot: {
    borderWidth: 0,
    backgroundColor: DynamicValue(`${colorsCommon.brandMidnight}80`, colorsDark.grey500),
  },
  rows: { padding: theme.spacing(2), paddingTop: theme.spacing(3) },
}));
