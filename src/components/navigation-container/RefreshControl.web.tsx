/*
 * Touch listeners on the outer view turn a downward drag into a distance. They keep it in a local
 * variable for their own decisions and copy it to state, from which the spinner is drawn. A touch
 * that starts at the top of the content may become a pull, moves update it, and its end or
 * cancellation resets it.
 */
import { useEffect, useEffectEvent, useRef, useState, type ReactElement } from 'react';
import { View, type RefreshControlProps, type ViewInstance } from 'react-native';
import { Loader, makeStyles } from '@/design-system/first';

/** How far down the spinner comes, and how far it has to. */
const LONGEST = 72;
const ENOUGH = 48;

type Props = RefreshControlProps & { children?: ReactElement };

/** Pull to refresh, for which the stock control does nothing in a browser. The scroll view comes as its child. */
export function RefreshControl({ refreshing, onRefresh, style, children }: Props) {
  const styles = useStyles();
  const area = useRef<ViewInstance>(null);
  const [pulled, setPulled] = useState(0);
  // The listeners are added once, on mount. Through the effect event they still call the
  // `onRefresh` of the latest render.
  const refresh = useEffectEvent(() => onRefresh?.());

  useEffect(() => {
    const element = area.current as unknown as HTMLElement;
    const listening = new AbortController();
    const { signal } = listening;
    let start: Touch | undefined;
    let distance = 0;

    const begin = ({ touches }: TouchEvent) => {
      // The spinner is drawn before the children, so the last element is the scroll view with or
      // without it.
      const isAtTop = element.lastElementChild!.scrollTop <= 0;
      start = isAtTop && touches.length === 1 ? touches[0] : undefined;
    };
    const move = (event: TouchEvent) => {
      const touch = event.touches[0];
      if (!start || !touch) return;
      const down = touch.clientY - start.clientY;
      // Only an untouched distance is checked for direction, so a pull that has begun may drift
      // sideways.
      if (distance === 0 && down <= Math.abs(touch.clientX - start.clientX)) {
        start = undefined;
        return;
      }
      // Otherwise the browser reloads the page.
      if (event.cancelable) event.preventDefault();
      // The spinner moves half as far as the finger: 96 pixels give 48, which is just enough, and
      // anything from 144 on stays at 72.
      distance = Math.min(Math.max(down / 2, 0), LONGEST);
      setPulled(distance);
    };
    const end = ({ type }: TouchEvent) => {
      if (type === 'touchend' && distance >= ENOUGH) refresh();
      start = undefined;
      distance = 0;
      setPulled(0);
    };

    element.addEventListener('touchstart', begin, { signal, passive: true });
    // A passive listener couldn't prevent the browser's default.
    element.addEventListener('touchmove', move, { signal, passive: false });
    element.addEventListener('touchend', end, { signal });
    element.addEventListener('touchcancel', end, { signal });
    return () => listening.abort();
  }, []);

  const shown = refreshing ? ENOUGH : pulled;
  return (
    <View ref={area} style={[styles.area, style]}>
      {shown > 0 && (
        <View style={[styles.spinner, { top: shown - 40, opacity: shown / ENOUGH }]}>
          <Loader animating={refreshing} hidesWhenStopped={false} />
        </View>
      )}
      {children}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  area: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  spinner: {
    position: 'absolute',
    zIndex: 1,
    alignSelf: 'center',
    padding: theme.spacing(1),
    borderRadius: 20,
    backgroundColor: theme.card.background,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.15)',
  },
}));
