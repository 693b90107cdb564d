/*
 * Holds the full-page messages that end a sign-up without an order. All are built on
 * `MessageScreen` and differ in their text, picture and way out: the two failures have a button,
 * `Incomplete` has a contact link, and the others have neither.
 */
import { useEffect, useEffectEvent } from 'react';
import { openURL } from '@/components/calling';
import { useGoBack } from '@/components/hooks';
import { MessageScreen } from '@/components/message-screen';
import { Button, TextLink, Typography } from '@/design-system/first';
import { ComingSoonIllustration, ErrorIllustration, NoCardIllustration } from '@/design-system/illustrations';
import { CONTACT_URL } from '../../../shared/constants';
import { useTrackCashbackNewServiceNotEligiblePageViewed } from '../../analytics';

export const TEST = { ERROR: 'signup-error-screen' };

/**
 * Both sizes keep nearly the same shape: 123 / 100 is 1.23, and 184 / 150 is about 1.227.
 */
const SIZES = { 0: { width: 123, height: 100 }, 641: { width: 184, height: 150 } };

/**
 * The title is in braces because a plain JSX attribute would show `\n` as two characters, not as a
 * line break.
 */
export const ComingSoon = () => (
  <MessageScreen
    picture={ComingSoonIllustration}
    title={'The new cashback card\n is coming'}
    text="Check back here to order yours soon"
  />
);

export function Ineligible() {
  const track = useTrackCashbackNewServiceNotEligiblePageViewed();
  // The effect event keeps `track` out of the dependencies, so a new render doesn't count as
  // another view.
  const trackView = useEffectEvent(() => track());
  useEffect(() => trackView(), []);
  return (
    <MessageScreen
      picture={NoCardIllustration}
      sizes={SIZES}
      title="Houston, we have a problem"
      text="To be eligible for a Cashback Card you must not have outstanding debt on your account, and must have at least one of the following services - Energy, Mobile, Broadband or Insurance."
    />
  );
}

/** For eligible customers whose account has no delivery address. */
export const Incomplete = () => (
  <MessageScreen
    picture={NoCardIllustration}
    sizes={SIZES}
    title="We need a few more details"
    text={
      <Typography textAlign="center">
        Your account doesn't say yet where we can send a card. To update your details, please{' '}
        <TextLink onPress={() => openURL(CONTACT_URL)}>contact us</TextLink>.
      </Typography>
    }
  />
);

/**
 * Shared by the two failures below, which differ only in their button and test id.
 */
const failure = {
  picture: ErrorIllustration,
  title: 'Houston, we have a problem',
  text: 'Oops, unexpected error occurred. Please try again later.',
};

/** The API's response had no data. */
export const NoAnswer = ({ onRetry }: { onRetry: () => void }) => (
  <MessageScreen {...failure}>
    <Button onPress={onRetry}>Try again</Button>
  </MessageScreen>
);

export function SignupError() {
  const { handleGoBack } = useGoBack();
  return (
    <MessageScreen testID={TEST.ERROR} {...failure}>
      <Button onPress={handleGoBack}>Back</Button>
    </MessageScreen>
  );
}
