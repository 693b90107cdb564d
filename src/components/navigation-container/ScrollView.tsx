/*
 * Wraps the native scroll view and gives its descendants an object with which they can watch for
 * movement and measure the visible area. Scrolling, a new layout and a new content size all notify
 * the watchers first and then call the caller's own handler.
 */
import { useImperativeHandle, useMemo, useRef, type Ref } from 'react';
import {
  Platform,
  ScrollView as NativeScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
} from 'react-native';
import { ScrollAreaContext } from './scrollArea';

type Props = ScrollViewProps & { ref?: Ref<ScrollViewInstance> };

/** Lets the Tab key reach a long text without controls, so that the arrow keys scroll it. Not all browsers do that. */
function reachByKey(scrollView: ScrollViewInstance) {
  const area = scrollView.getScrollableNode() as unknown as HTMLElement;
  const isLong = area.scrollHeight > area.clientHeight;
  // The search covers descendants only, so a `tabIndex` that the area got earlier doesn't count as
  // a control. It is removed once the text fits or a control appears.
  if (isLong && !area.querySelector('a, button, input, textarea, [tabindex="0"]')) area.tabIndex = 0;
  else area.removeAttribute('tabindex');
}

/** A scroll view that lets each `InView` inside it know when it scrolls. */
export function ScrollView({ ref, onScroll, onLayout, onContentSizeChange, ...others }: Props) {
  const scrollView = useRef<ScrollViewInstance>(null);
  useImperativeHandle(ref, () => scrollView.current!, []);

  // Made once, so that scrolling doesn't render the context's readers again. Watchers get no
  // position and have to measure: a view at 100 with a height of 600 reports 100 and 700.
  const area = useMemo(() => {
    const watchers = new Set<() => void>();
    return {
      watch(watcher: () => void) {
        watchers.add(watcher);
        return () => void watchers.delete(watcher);
      },
      hasMoved: () => watchers.forEach((watcher) => watcher()),
      measure: (report: (top: number, bottom: number) => void) =>
        scrollView.current?.measureInWindow((_x, y, _width, height) => report(y, y + height)),
    };
  }, []);

  return (
    <ScrollAreaContext value={area}>
      <NativeScrollView
        {...others}
        ref={scrollView}
        onScroll={(event) => {
          area.hasMoved();
          onScroll?.(event);
        }}
        onLayout={(event) => {
          area.hasMoved();
          onLayout?.(event);
        }}
        onContentSizeChange={(width, height) => {
          area.hasMoved();
          if (Platform.OS === 'web') reachByKey(scrollView.current!);
          onContentSizeChange?.(width, height);
        }}
      />
    </ScrollAreaContext>
  );
}
