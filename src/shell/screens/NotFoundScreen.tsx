/*
 * Shows a message with a way back to the Home tab, and reports the link that led here. The report
 * is sent from an effect, and takes the path and the parameters only after the privacy helpers
 * have processed them.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { MessageScreen } from '@/components/message-screen';
import { captureMessage } from '@/core/crash';
import { maskValues, withoutValues } from '@/core/crash/privacy';
import { TabRoutes, useNavigation } from '@/core/navigation';
import { Button } from '@/design-system/first';
import { NotFoundIllustration } from '@/design-system/illustrations';

export const TEST = { SCREEN: 'not-found-screen', HOME: 'not-found-screen-home' };

const SIZES = { 0: { width: 283, height: 161 } };

/** The screen for links that lead nowhere. */
export function NotFoundScreen() {
  const { openTab } = useNavigation();
  const { path, params } = useRoute();
  useEffect(() => {
    // A route has a `path` only if a link opened it, so otherwise the page is empty. The same text
    // is part of the fingerprint, which groups the reports by page instead of putting all of them
    // under one message.
    const page = path ? withoutValues(path) : '';
    const extra = { path: page, params: params && maskValues(params) };
    // Runs after `setRouteName`, so that the report has this screen's name.
    queueMicrotask(() =>
      captureMessage('Screen not found', { extra, fingerprint: ['Screen not found', page] }),
    );
  }, [path, params]);
  return (
    <MessageScreen
      testID={TEST.SCREEN}
      picture={NotFoundIllustration}
      sizes={SIZES}
      title="Sorry, something went wrong"
      text="We couldn't open this page. Please make sure you're using the latest version of the app."
      isSpacious
    >
      <Button testID={TEST.HOME} onPress={() => openTab(TabRoutes.Home)}>
        Back to home
      </Button>
    </MessageScreen>
  );
}
