/*
 * Draws the page loader with an optional title, and takes both the title and the handling of
 * Android's back button from the route's parameters.
 */
import { useRoute } from '@react-navigation/native';
import { useAndroidBackButton } from '@/core/platform/back-button';
import { PageLoader } from '@/components/loading';

type Params = { title?: string; onAndroidBackButtonPress?: () => boolean };

/** Shown until a link's page can open. */
export function LoadingScreen() {
  // By React Native's convention `true` marks the press as handled, so by default the back button
  // does nothing here.
  const { title, onAndroidBackButtonPress = () => true } = (useRoute().params ?? {}) as Params;
  useAndroidBackButton(onAndroidBackButtonPress);
  return <PageLoader title={title} />;
}
