/*
 * Tells customers that they are offline, by filling the shared message screen with a picture, a
 * text and one button that goes back. It doesn't watch the connection itself, so it stays until
 * the button or other navigation closes it.
 */
import type { ComponentProps } from 'react';
import { useGoBack } from '@/components/hooks';
import { MessageScreen } from '@/components/message-screen';
import { useTheme } from '@/design-system/first';
import { NoInternetIllustration } from '@/design-system/illustrations';
import { Button } from '@/design-system/second';

export const TEST = { SCREEN: 'no-internet-screen', PICTURE: 'dynamic-image', OK: 'no-internet-screen-ok' };

const SIZES = { 0: { width: 235, height: 155 } };
/**
 * Defined outside the screen, so that it stays the same component between renders and React
 * doesn't mount the picture anew. `testID` follows the spread and so wins over one in `props`.
 */
const Picture = (props: ComponentProps<typeof NoInternetIllustration>) => (
  <NoInternetIllustration {...props} testID={TEST.PICTURE} />
);

export function NoInternetConnectionScreen() {
  const { handleGoBack } = useGoBack();
  const { typography } = useTheme();
  return (
    <MessageScreen
      testID={TEST.SCREEN}
      picture={Picture}
      sizes={SIZES}
      title="No internet connection"
      titleStyle={{ color: typography.heading }}
      text="It looks like you're not connected to the internet. If you're using Wi-Fi, make sure you're connected, or switch to mobile data if available."
      kit="second"
      isSpacious
      isAlert
    >
      <Button testID={TEST.OK} onPress={handleGoBack}>
        OK
      </Button>
    </MessageScreen>
  );
}
