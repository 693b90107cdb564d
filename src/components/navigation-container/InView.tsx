import { useContext, useEffect, useRef } from 'react';
import { View, type ViewInstance, type ViewProps } from 'react-native';
import { ScrollAreaContext } from './scrollArea';

type Props = Omit<ViewProps, 'onLayout'> & {
  /** Called with true when the view comes into view, and with false when it has left. */
  onChange: (isVisible: boolean) => void;
};

/** Tells when it can be seen. It works in every screen frame that scrolls. */
export function InView({ onChange, ...others }: Props) {
  const area = useContext(ScrollAreaContext);
  const view = useRef<ViewInstance>(null);
  const wasVisible = useRef(false);

  const check = () =>
    area.measure((areaTop, areaBottom) =>
      view.current?.measureInWindow((_x, top, _width, height) => {
        const isVisible = height > 0 && top < areaBottom && top + height > areaTop;
        if (isVisible === wasVisible.current) return;
        wasVisible.current = isVisible;
        onChange(isVisible);
      }),
    );
  useEffect(() => area.watch(check));

  return <View {...others} ref={view} onLayout={check} />;
}
