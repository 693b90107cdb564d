import { ErrorScreen } from '@/components/error-screen/ErrorScreen';
import { ScreenOverlay } from '@/components/loading';

/** What a web view shows when its page doesn't load. */
export const ErrorPage = () => (
  <ScreenOverlay>
    <ErrorScreen />
  </ScreenOverlay>
);
