/*
 * Makes a horizontal, snapping scroll list follow the mouse and then settle on a slide. Pressing
 * records the start, moving shifts the scroll position, and releasing picks the slide to scroll
 * to. All three handlers share `start`, which is undefined while no drag is under way.
 */
import type { ScrollViewInstance } from 'react-native';
import { swallowClick } from './swallowClick';

/** Pixels. A shorter movement counts as a click. */
const SLACK = 6;

/** Lets the mouse drag the slides. Returns a function that stops this. */
export function dragWithMouse(list: ScrollViewInstance) {
  const element = list as unknown as HTMLElement;
  const listening = new AbortController();
  const { signal } = listening;
  let start: { x: number; left: number; hasMoved: boolean } | undefined;

  const begin = ({ pointerType, button, clientX }: PointerEvent) => {
    if (pointerType === 'mouse' && button === 0) {
      start = { x: clientX, left: element.scrollLeft, hasMoved: false };
    }
  };
  const move = ({ clientX }: PointerEvent) => {
    if (!start || (!start.hasMoved && Math.abs(clientX - start.x) < SLACK)) return;
    start.hasMoved = true;
    // Snapping would pull the list back to a slide while it follows the mouse.
    element.style.scrollSnapType = 'none';
    element.scrollLeft = start.left + start.x - clientX;
  };
  const end = () => {
    const drag = start;
    start = undefined;
    if (!drag?.hasMoved) return;
    swallowClick();
    const slide = (element.firstElementChild!.firstElementChild as HTMLElement).offsetWidth;
    // With slides 300 wide, a drag from 300 to 410 gives 0.37, so it goes from slide 1 to slide 2;
    // a drag to 390 gives 0.3 and returns to slide 1.
    const slides = (element.scrollLeft - drag.left) / slide;
    // A drag by a third of a slide leads to the next one.
    const place = Math.round(drag.left / slide) + (Math.abs(slides) > 1 / 3 ? Math.sign(slides) : 0);
    const snapAgain = () => (element.style.scrollSnapType = 'x mandatory');
    // Snapping stays off until the smooth scroll has ended.
    element.addEventListener('scrollend', snapAgain, { once: true, signal });
    element.scroll({ left: place * slide, behavior: 'smooth' });
  };

  element.addEventListener('pointerdown', begin, { signal });
  addEventListener('pointermove', move, { signal });
  addEventListener('pointerup', end, { signal });
  return () => listening.abort();
}
