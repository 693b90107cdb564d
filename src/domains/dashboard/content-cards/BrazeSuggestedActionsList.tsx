/*
 * Draws the suggested actions of the home screen as a list of promo cards, in the order given. A
 * card reports its impression when it comes into view, and a press goes through `pressCard`, which
 * logs the click and opens the card's address if it has one.
 */
import type { ContentCard } from '@/core/platform/messaging';
import { BubbleKit } from '@/components/bubble-kit';
import { InView } from '@/components/navigation-container';
import { useDarkMode } from '@/design-system/first';
import { logCardImpressionPerSession, pictureOf, pressCard } from './contentCards';

const { Container, Row } = BubbleKit;

export function BrazeSuggestedActionsList({
  suggestedActions,
}: {
  suggestedActions: readonly ContentCard[];
}) {
  // Stays above the early return, since React needs the same hooks in each render, also when the
  // list goes from empty to filled.
  const isDark = useDarkMode();
  if (suggestedActions.length === 0) return null;
  return (
    <Container.Spaced mb="$0">
      {suggestedActions.map((card) => (
        <InView key={card.id} onChange={(isVisible) => isVisible && logCardImpressionPerSession(card.id)}>
          <Row.PromoCard
            testID={`suggested-action-${card.id}`}
            title={card.title?.trim()}
            subtitle={card.cardDescription?.trim()}
            icon={pictureOf(card, isDark)}
            style={{ borderRadius: 16 }}
            onPress={() => pressCard(card)}
          />
        </InView>
      ))}
    </Container.Spaced>
  );
}
