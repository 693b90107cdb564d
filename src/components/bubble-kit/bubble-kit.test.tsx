/*
 * Checks the computed look of the bubble containers, and the two kinds of icon that a promotion
 * takes: an address or a component.
 */
import { render, screen } from '@testing-library/react';
import { BillIcon } from '@/design-system/icons';
import { BubbleKit } from './index';

const { Container, Row } = BubbleKit;

/**
 * One corner is enough, because `borderRadius` sets all four alike.
 */
const lookOf = (element: Element) => {
  const { backgroundColor, borderTopLeftRadius, overflowX } = getComputedStyle(element);
  return [backgroundColor, borderTopLeftRadius, overflowX];
};
const tint = 'rgb(248, 245, 254)';
/**
 * The computed background of an element that sets none.
 */
const none = 'rgba(0, 0, 0, 0)';

test('a group keeps its shape under the style of its caller', () => {
  render(
    <>
      <Container.Grouped testID="plain" style={{ marginTop: 4 }} />
      <Container.Grouped testID="own" style={{ backgroundColor: 'red' }} overflow="visible" />
    </>,
  );
  // `bubbleSheet` sets no overflow, so "hidden" comes from the list container, and the caller's
  // `overflow` can replace it.
  expect(lookOf(screen.getByTestId('plain'))).toEqual([tint, '12px', 'hidden']);
  expect(lookOf(screen.getByTestId('own'))).toEqual(['rgb(255, 0, 0)', '12px', 'visible']);
});

test.each([
  [false, tint],
  [true, none],
])('with noDefaultBackground %s, each spaced row has the tint %s', (noDefaultBackground, colour) => {
  render(
    <Container.Spaced noDefaultBackground={noDefaultBackground}>
      <Row.Text title="a" />
      <Row.Text title="b" />
    </Container.Spaced>,
  );
  const rows = screen.getAllByRole('listitem');
  // `getAllByRole` throws if it finds no row, so this can't pass by comparing two empty lists.
  expect(rows.map(lookOf)).toEqual(rows.map(() => [colour, '12px', 'hidden']));
});

test('a promotion shows the picture at an address, or an icon', () => {
  const { container } = render(
    <Container.Cards title="Offers">
      <Row.PromoCard title="Prize" icon="https://example.com/prize.png" />
      <Row.PromoCard title="Gift" icon={BillIcon} />
    </Container.Cards>,
  );
  // Two matches would mean that the list draws the title as well as the heading.
  expect(screen.getAllByText('Offers')).toHaveLength(1);
  expect(container.querySelector('img')?.src).toBe('https://example.com/prize.png');
  expect(container.querySelector('svg')?.getAttribute('width')).toBe('24');
});
