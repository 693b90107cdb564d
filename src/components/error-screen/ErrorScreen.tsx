import { useEffect } from 'react';
import { hideBootSplash } from '@/core/platform/boot-splash';
import { ErrorIllustration } from '@/design-system/illustrations';
import { Button } from '@/design-system/second';
import { MessageScreen } from '../message-screen';

export const TEST = { SCREEN: 'error-screen', RETRY: 'error-screen-retry' };

type Props = {
  title?: string;
  description?: string;
  CTAButtonLabel?: string;
  onRetry?: () => void;
  testID?: string;
};

const SIZES = { 0: { width: 191, height: 150 } };

/** Tells the customer of a failure, with a button if something can be done. */
export function ErrorScreen({
  title = 'Something went wrong',
  description = 'Please retry or restart the app.',
  CTAButtonLabel = 'Retry',
  onRetry,
  testID = TEST.SCREEN,
}: Props) {
  // A failure during the start would otherwise stay hidden behind the splash picture.
  useEffect(hideBootSplash, []);
  return (
    <MessageScreen
      testID={testID}
      picture={ErrorIllustration}
      sizes={SIZES}
      title={title}
      text={description}
      kit="second"
      isSpacious
      isAlert
    >
      {onRetry && (
        <Button testID={TEST.RETRY} onPress={onRetry}>
          {CTAButtonLabel}
        </Button>
      )}
    </MessageScreen>
  );
}
