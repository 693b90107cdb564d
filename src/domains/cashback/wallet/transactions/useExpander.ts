import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, PanResponder, Platform, type ViewInstance } from 'react-native';
import { useReducedMotion } from '@/components/display/useReducedMotion';
import { swallowClick } from '../../shared/components/carousel/swallowClick';
import { followInput } from './followInput';

export type ExpanderProps = {
  /** The upper edge of the closed panel, in points below the parent's. */
  startPosition?: number;
  /** The upper edge of the open panel. */
  endPosition?: number;
  /** The share of the way after which a released panel moves on by itself. */
  snapAt?: number;
  onMaximize?: () => void;
  onMinimize?: () => void;
};

const DURATION = 200;
/** Points by which the panel can be dragged beyond its two positions. */
const SLACK = 40;

const within = (least: number, value: number, most: number) => Math.min(Math.max(value, least), most);

type Actions = { drag: (distance: number) => void; letGo: () => void };

/** Keeps one pan responder while its actions change, since a new one would interrupt the drag. */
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

/** Opens and closes a panel by drags and presses. */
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
    // The nearer the panel already is, the shorter the animation.
    const share = (current.current - place) / (threshold - place);
    setOpen(open);
    moveTo(place, Number.isFinite(share) ? DURATION * Math.abs(share) : 0);
    if (open) onMaximize?.();
    else onMinimize?.();
  };

  // Moves the panel when the content above it changes its height. The panel stays open or closed.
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
  useEffect(() => followInput(panel.current!, (open) => follow(open)), []);

  return { panel, isOpen, offset, panHandlers: pan.panHandlers, toggle: () => toggle(!isOpen) };
}
