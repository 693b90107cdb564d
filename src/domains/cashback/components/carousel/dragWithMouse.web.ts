import type { ScrollViewInstance } from 'react-native';
import { swallowClick } from './swallowClick';

/** Less than this is a click whose hand wasn't quite still. */
const SLACK = 6;

/** Lets a mouse move the slides as a finger does. Returns what ends it. */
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
    element.style.scrollSnapType = 'none';
    element.scrollLeft = start.left + start.x - clientX;
  };
  const end = () => {
    const drag = start;
    start = undefined;
    if (!drag?.hasMoved) return;
    swallowClick();
    const slide = (element.firstElementChild!.firstElementChild as HTMLElement).offsetWidth;
    const slides = (element.scrollLeft - drag.left) / slide;
    // A third of a slide is enough to mean the next one.
    const place = Math.round(drag.left / slide) + (Math.abs(slides) > 1 / 3 ? Math.sign(slides) : 0);
    const snapAgain = () => (element.style.scrollSnapType = 'x mandatory');
    element.addEventListener('scrollend', snapAgain, { once: true, signal });
    element.scroll({ left: place * slide, behavior: 'smooth' });
  };

  element.addEventListener('pointerdown', begin, { signal });
  addEventListener('pointermove', move, { signal });
  addEventListener('pointerup', end, { signal });
  return () => listening.abort();
}
