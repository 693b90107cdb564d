import { useEffect, useImperativeHandle, useRef, useState, type ReactElement, type Ref } from 'react';
import {
  Animated,
  Platform,
  ScrollView,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
  type ViewStyle,
} from 'react-native';
import { dragWithMouse } from './dragWithMouse';

export type CarouselHandle = { snapToItem: (index: number) => void };

type Props<Item> = {
  ref?: Ref<CarouselHandle>;
  data: readonly Item[];
  renderItem: (slide: { item: Item; index: number }) => ReactElement;
  keyExtractor?: (item: Item) => string;
  /** The width of the whole, … */
  sliderWidth: number;
  /** … and of a slide. If it is less, parts of the neighbours show at both sides. */
  itemWidth: number;
  inactiveSlideOpacity?: number;
  /** The slides have begun to move to another one. */
  onBeforeSnapToItem?: (index: number) => void;
  /** They have come to rest, which can be where they were. */
  onSnapToItem?: (index: number) => void;
  /** Names the slides to those who can't see them. */
  label?: string;
  testID?: string;
};

const isWeb = Platform.OS === 'web';
/** This long without a move is rest. A browser doesn't tell of it, and an iPhone doesn't after a slow drag. */
const REST = 150;

// React Native's types don't know what its browser version can do.
const snapping = isWeb ? ({ scrollSnapType: 'x mandatory' } as ViewStyle) : undefined;
const stop = isWeb ? ({ scrollSnapAlign: 'center', scrollSnapStop: 'always' } as ViewStyle) : undefined;

/** Slides that stop one at a time: by swipe, wheel and arrow key, and for a mouse that drags them. */
export function Carousel<Item>({
  ref,
  data,
  renderItem,
  keyExtractor,
  sliderWidth,
  itemWidth,
  inactiveSlideOpacity = 1,
  onBeforeSnapToItem,
  onSnapToItem,
  label,
  testID,
}: Props<Item>) {
  const list = useRef<ScrollViewInstance>(null);
  /** In slides. */
  const [position] = useState(() => new Animated.Value(0));
  const motion = useRef({
    place: 0,
    /** The slide that is seen, on the way to the one that was asked for. */
    seen: 0,
    aim: undefined as number | undefined,
    isMoving: false,
    rest: undefined as ReturnType<typeof setTimeout> | undefined,
  });

  useImperativeHandle(ref, () => ({
    snapToItem(index) {
      motion.current.aim = index;
      list.current?.scrollTo({ x: index * itemWidth, animated: true });
    },
  }));
  useEffect(() => {
    const { current } = motion;
    const stopDragging = dragWithMouse(list.current!);
    return () => {
      stopDragging();
      clearTimeout(current.rest);
    };
  }, []);

  const headFor = (place: number) => {
    const { current } = motion;
    if (place === current.place) return;
    current.place = place;
    current.isMoving = true;
    onBeforeSnapToItem?.(place);
  };
  const forgetAim = () => {
    motion.current.aim = undefined;
  };
  const settle = () => {
    const { current } = motion;
    clearTimeout(current.rest);
    forgetAim();
    headFor(current.seen);
    if (!current.isMoving) return;
    current.isMoving = false;
    onSnapToItem?.(current.place);
  };
  const scroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { current } = motion;
    const { x } = nativeEvent.contentOffset;
    position.setValue(x / itemWidth);
    current.seen = Math.min(Math.max(Math.round(x / itemWidth), 0), data.length - 1);
    if (current.seen === current.aim) forgetAim();
    headFor(current.aim ?? current.seen);
    clearTimeout(current.rest);
    current.rest = setTimeout(settle, REST);
  };

  const opacityOf = (index: number) =>
    position.interpolate({
      inputRange: [index - 1, index, index + 1],
      outputRange: [inactiveSlideOpacity, 1, inactiveSlideOpacity],
      extrapolate: 'clamp',
    });
  return (
    <ScrollView
      ref={list}
      testID={testID}
      role="group"
      aria-label={label}
      tabIndex={isWeb ? 0 : undefined}
      horizontal
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      snapToInterval={itemWidth}
      disableIntervalMomentum
      scrollEventThrottle={16}
      onScroll={scroll}
      onScrollBeginDrag={forgetAim}
      onMomentumScrollEnd={settle}
      contentContainerStyle={{ paddingHorizontal: (sliderWidth - itemWidth) / 2 }}
      style={[{ width: sliderWidth, flexGrow: 0 }, snapping]}
    >
      {data.map((item, index) => (
        <Animated.View
          key={keyExtractor?.(item) ?? index}
          style={[{ width: itemWidth, opacity: opacityOf(index) }, stop]}
        >
          {renderItem({ item, index })}
        </Animated.View>
      ))}
    </ScrollView>
  );
}
