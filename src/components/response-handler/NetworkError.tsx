/*
 * Fills `FailureView` with a general error message and one button, which calls the caller's
 * `onTryAgain`. The text names no cause, so it also suits a document that can't be shown.
 */
import { Button } from '@/design-system/first';
import { ErrorIllustration } from '@/design-system/illustrations';
import { ResponsiveImage } from '../display/ResponsiveImage';
import { FailureView } from './FailureView';

export const TEST = { SCREEN: 'custom-error-screen' };

/**
 * Both sizes have nearly the same proportions, about 1.03 to 1.
 */
const SIZES = { 0: { width: 103, height: 100 }, 641: { width: 155, height: 150 } };

export function NetworkError({ onTryAgain }: { onTryAgain: () => void }) {
  return (
    <FailureView
      testID={TEST.SCREEN}
      picture={<ResponsiveImage source={ErrorIllustration} sizes={SIZES} />}
      title="Sorry, something went wrong"
      text="We can't open this page right now."
    >
      <Button onPress={onTryAgain}>Try again</Button>
    </FailureView>
  );
}
