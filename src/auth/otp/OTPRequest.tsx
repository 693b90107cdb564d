/*
 * Shows the customer what the check is for, with one button whose meaning depends on the look-up
 * of the mobile number. The parent holds all state: props go through two pure functions that
 * choose the button's label and the explanation. Showing the step is tracked with the journey.
 */
import { useEffect, useEffectEvent } from 'react';
import { ColorfulHeading } from '@/components/display';
import { SecurityIllustration } from '@/design-system/illustrations';
import { Button, Text } from '@/design-system/second';
import { useTrackCustomerScaPromptDisplayed } from './analytics';
import { OTPFrame } from './OTPFrame';
import { OTPPicture } from './OTPPicture';
import { scaEvent } from './scaEvent';

export const TEST = { SCREEN: 'otp-request-screen', SUBMIT: 'otp-request-submit' };

type Props = {
  onClose: () => void;
  /**
   * Called whatever the label says; the parent decides whether a press looks up the number, adds
   * one or sends a code.
   */
  onSubmit: () => void;
  requestingOTP: boolean;
  /** Empty when there is none. */
  obfuscatedMobile: string;
  mobileLoading: boolean;
  /** The number couldn't be looked up. The button tries again. */
  mobileFailed: boolean;
  journey: string;
};

/**
 * The order matters: a repeated look-up may still carry the old failure, and must read "Getting
 * data". Without a number, "Update mobile & get code" stays even while a code is requested.
 */
function getLabel({ mobileLoading, mobileFailed, obfuscatedMobile, requestingOTP }: Props) {
  if (mobileLoading) return 'Getting data';
  if (mobileFailed) return 'Try again';
  if (!obfuscatedMobile) return 'Update mobile & get code';
  return requestingOTP ? 'Getting code...' : 'Get code';
}

/**
 * A known number wins over the look-up's state. The customer is told that there is no number only
 * once a look-up has ended without failure.
 */
function getExplanation({ mobileLoading, mobileFailed, obfuscatedMobile }: Props) {
  if (obfuscatedMobile)
    return `We'll send a text message with a secure code to mobile number ${obfuscatedMobile}.`;
  if (mobileLoading || mobileFailed) return "We'll send a text message with a secure code to your mobile.";
  return "We don't have your mobile number yet. Please add it, and we'll send a text message with a secure code to it.";
}

/** The first step: explains the security check and sends a code. */
export function OTPRequest(props: Props) {
  const { onClose, onSubmit, requestingOTP, mobileLoading, mobileFailed, journey } = props;
  const trackPromptDisplayed = useTrackCustomerScaPromptDisplayed();
  // Reads the current journey without making it a dependency, so a changed journey doesn't track
  // the prompt again.
  const trackOnce = useEffectEvent(() => trackPromptDisplayed(...scaEvent(journey)));
  useEffect(() => trackOnce(), []);

  return (
    <OTPFrame
      testID={TEST.SCREEN}
      onClose={onClose}
      actions={
        <Button
          testID={TEST.SUBMIT}
          size="large"
          disabled={requestingOTP || mobileLoading}
          onPress={onSubmit}
        >
          {getLabel(props)}
        </Button>
      }
    >
      <OTPPicture source={SecurityIllustration} />
      <ColorfulHeading size="h3" textAlign="center">
        Better safe than sorry
      </ColorfulHeading>
      <Text textAlign="center">
        Before you continue we need to run a quick security check. {getExplanation(props)}
      </Text>
      {mobileFailed && !mobileLoading && (
        <Text textAlign="center" role="alert">
          We couldn't look up your mobile number.
        </Text>
      )}
    </OTPFrame>
  );
}
