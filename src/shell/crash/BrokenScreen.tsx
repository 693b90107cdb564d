import { ErrorScreen } from '@/components/error-screen/ErrorScreen';
import { NavigationContainer } from '@/components/navigation-container';

/** Stands in for a screen that can't be drawn. The customer can go back, and use the rest of the app. */
export const BrokenScreen = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <NavigationContainer scrollable={false}>
    <ErrorScreen description="We can't open this page right now." onRetry={onTryAgain} />
  </NavigationContainer>
);
