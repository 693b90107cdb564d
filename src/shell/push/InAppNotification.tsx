/*
 * Shows one push message as a banner at the top of the app, which closes after a time, on a tap or
 * on a push upwards. `useBannerMotion` owns the movement and calls `onClose` once the banner has
 * slid out, so the timer and the tap both go through its `close`. The message itself belongs to
 * the caller, who removes it in `onClose`.
 */
import { useEffect } from 'react';
import { Animated, Image } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { tryOpenDeepLink } from '@/core/navigation';
import { deviceInfo } from '@/core/platform/device';
import { DynamicValue, makeDynamicStyles, palette, Pressable, Typography } from '@/design-system/first';
import { useBannerMotion } from './useBannerMotion';

export const TEST = { BANNER: 'in-app-notification' };

type Props = {
  title?: string;
  body?: string;
  image?: string;
  deeplink?: string | null;
  /** Milliseconds until the banner closes by itself. */
  timeout?: number;
  /** Called when the banner has closed. A new function means a new message, which starts its own time. */
  onClose: () => void;
};

/** The banner of a push message that arrived with the app in front. */
export function InAppNotification({ title, body, image, deeplink, timeout = 10_000, onClose }: Props) {
  const styles = useBannerStyles({ isIos: deviceInfo.os === 'ios' });
  const { style, close, panHandlers } = useBannerMotion(useSafeAreaInsets().top, onClose);

  useEffect(() => {
    // `close` changes with `onClose`, so a newer message clears the old timer and gets its full
    // time: one that comes after 9 of the 10 seconds stays until second 19.
    const timer = setTimeout(close, timeout);
    return () => clearTimeout(timer);
  }, [close, timeout]);

  // Comes after the hooks, so a message without a text still runs its timer and reaches `onClose`,
  // where the caller can drop it.
  if (!title && !body) return null;
  const open = () => {
    // Without a link, a tap just closes the banner.
    if (deeplink) tryOpenDeepLink(deeplink);
    close();
  };
  return (
    <Animated.View {...panHandlers} role="alert" style={[styles.place, style]}>
      <Pressable testID={TEST.BANNER} onPress={open} style={styles.banner}>
        {title && <Typography style={styles.title}>{title}</Typography>}
        {body && <Typography style={styles.body}>{body}</Typography>}
        {image && <Image source={{ uri: image }} resizeMode="cover" style={styles.image} />}
      </Pressable>
    </Animated.View>
  );
}

const useBannerStyles = makeDynamicStyles((theme, { isIos }: { isIos: boolean }) => ({
  place: {
    position: 'absolute',
    zIndex: 100,
    top: 0,
    left: isIos ? theme.spacing(2) : 0,
    right: isIos ? theme.spacing(2) : 0,
  },
  banner: {
    gap: theme.spacing(0.5),
    padding: theme.spacing(2),
    borderRadius: isIos ? 16 : 0,
    backgroundColor: DynamicValue(palette.codGray80, palette.codGray70),
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.25)',
  },
  title: { fontFamily: 'WorkSans-SemiBold', fontWeight: '600', fontSize: 18, color: palette.white },
  body: { color: palette.white },
  image: { height: 120, marginTop: theme.spacing(1), borderRadius: 8 },
}));
