import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, PanResponder, Platform, type ViewInstance } from 'react-native';
import { useReducedMotion } from '@/components/display/useReducedMotion';
import { swallowClick } from '../../components/carousel/swallowClick';
import { followKeyboard } from './followKeyboard';

export type ExpanderProps = {
  /** Where the panel's upper edge rests, in points below its parent's: closed … */
  startPosition?: number;
  /** … and open. */
  endPosition?: number;
  /** The share of the way after which a panel that is let go of goes on by itself. */
  snapAt?: number;
  onMaximize?: () => void;
  onMinimize?: () => void;
};

const DURATION = 200;
/** How far the panel gives way beyond its two places. */
const SLACK = 40;

const within = (least: number, value: number, most: number) => Math.min(Math.max(value, least), most);

type Actions = { drag: (distance: number) => void; letGo: () => void };

/** A responder that stays the same when what it does changes. Another one would interrupt the finger. */
function newPan() {
  let actions: Actions = { drag: () => {}, letGo: () => {} };
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.abs(dy) > 8 && Math.abs(dy) > Math.abs(dx),
    onPanResponderMove: (_, { dy }) => actions.drag(dy),
    onPanResponderRelease: () => actions.letGo(),
    onPanResponderTerminate: () => actions.letGo(),
  });
  return { panHandlers, follow: (latest: Actions) => void (actions = latest) };
}

/** Lets a panel be dragged and tapped open and shut. */
export function useExpander({
  startPosition = 0,
  endPosition = 0,
  snapAt = 0.5,
  onMaximize,
  onMinimize,
}: ExpanderProps) {
  const isStill = useReducedMotion();
  const [isOpen, setOpen] = useState(false);
  const [offset] = useState(() => new Animated.Value(startPosition));
  const current = useRef(startPosition);
  const travel = startPosition - endPosition;

  useEffect(() => {
    const id = offset.addListener(({ value }) => void (current.current = value));
    return () => offset.removeListener(id);
  }, [offset]);

  const threshold = endPosition + travel * within(0.1, isOpen ? snapAt : 1 - snapAt, 0.9);
  const moveTo = (toValue: number, duration: number) =>
    Animated.timing(offset, {
      toValue,
      duration: isStill ? 0 : duration,
      easing: Easing.elastic(1),
      useNativeDriver: Platform.OS !== 'web',
    }).start();

  const toggle = (open: boolean) => {
    const place = open ? endPosition : startPosition;
    // As fast as a drag that ends at the threshold. What is under way already takes less.
    const share = (current.current - place) / (threshold - place);
    setOpen(open);
    moveTo(place, Number.isFinite(share) ? DURATION * Math.abs(share) : 0);
    if (open) onMaximize?.();
    else onMinimize?.();
  };

  // Whatever above the panel changes its height, the panel stays open or shut.
  const settle = useEffectEvent((start: number, end: number) => moveTo(isOpen ? end : start, DURATION));
  useEffect(() => settle(startPosition, endPosition), [startPosition, endPosition]);

  const drag = (distance: number) =>
    offset.setValue(
      within(endPosition - SLACK, (isOpen ? endPosition : startPosition) + distance, startPosition + SLACK),
    );
  const letGo = () => {
    swallowClick();
    toggle(current.current < threshold);
  };
  const [pan] = useState(newPan);
  useEffect(() => pan.follow({ drag, letGo }));

  const panel = useRef<ViewInstance>(null);
  const follow = useEffectEvent((open: boolean) => {
    if (open !== isOpen) toggle(open);
  });
  useEffect(() => followKeyboard(panel.current!, (open) => follow(open)), []);

  return { panel, isOpen, offset, panHandlers: pan.panHandlers, toggle: () => toggle(!isOpen) };
}
