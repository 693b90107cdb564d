import { useImperativeHandle, useMemo, useRef, type Ref } from 'react';
import { ScrollView as NativeScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native';
import { ScrollAreaContext } from './scrollArea';

type Props = ScrollViewProps & { ref?: Ref<ScrollViewInstance> };

/** A scroll view in which an `InView` learns whether it can be seen. */
export function ScrollView({ ref, onScroll, onLayout, onContentSizeChange, ...others }: Props) {
  const scrollView = useRef<ScrollViewInstance>(null);
  useImperativeHandle(ref, () => scrollView.current!, []);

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
          onContentSizeChange?.(width, height);
        }}
      />
    </ScrollAreaContext>
  );
}
