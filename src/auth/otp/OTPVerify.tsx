/*
 * Shows where the code was sent, takes its digits and passes them to the parent, which holds the
 * value and talks to the service. Typing goes through a local handler that also controls the
 * keyboard. Resending is open at any time, while submitting needs a valid code and no submission
 * under way. Empty texts drop out of the layout.
 */
import { type ComponentType, useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { ColorfulHeading, TextLink } from '@/components/display';
import type { IllustrationProps } from '@/design-system/illustrations';
import { Button, HStack, Text } from '@/design-system/second';
import { useTrackCustomerScaAttemptSucceeded, useTrackCustomerScaResendCodeClicked } from './analytics';
import { OTPFrame } from './OTPFrame';
import { OTPInput } from './OTPInput';
import { OTPPicture } from './OTPPicture';
import { scaEvent } from './scaEvent';

export const TEST = {
  SCREEN: 'otp-verify-screen',
  SCROLLABLE: 'otp-verify-scrollable',
  INPUT: 'otp-verify-input',
  SUBMIT: 'otp-verify-submit',
};

/**
 * The parent's isValid tests for six digits too, so change both together. If they differed, the
 * keyboard could close before the button is enabled.
 */
const LENGTH = 6;

type Props = {
  image: ComponentType<IllustrationProps>;
  /** Texts that are empty aren't shown. */
  title: string;
  subheading: string;
  /**
   * Joined with the receiver into one sentence: "Sent to" without a number gives "Sent to your
   * mobile." If the text is empty, a number stands alone, and without a number the line is left
   * out.
   */
  text: string;
  obfuscatedMobile: string;
  value: string;
  isValid: boolean;
  /**
   * Disables the button, so a second press can't submit the same code again.
   */
  isSubmitting: boolean;
  isResending: boolean;
  onChange: (code: string) => void;
  onSubmit: (code: string) => void;
  onResend: () => void;
  onClose: () => void;
  journey: string;
};

/** The second step: takes the code and submits it. */
export function OTPVerify({
  image,
  title,
  subheading,
  text,
  obfuscatedMobile,
  value,
  isValid,
  isSubmitting,
  isResending,
  onChange,
  onSubmit,
  onResend,
  onClose,
  journey,
}: Props) {
  // The number may still be loading, just after the customer has added it.
  const receiver = obfuscatedMobile || (text && 'your mobile');
  // Needed only to take the focus away from the field when the code is complete.
  const input = useRef<TextInputInstance>(null);
  const trackSucceeded = useTrackCustomerScaAttemptSucceeded();
  const trackResend = useTrackCustomerScaResendCodeClicked();

  // Measures the new code, because value keeps the previous one until the next render: with
  // '12345' in value and '123456' coming in, the length is already 6 and the field loses focus.
  const change = (code: string) => {
    onChange(code);
    // The keyboard would hide the button.
    if (code.length === LENGTH) input.current?.blur();
  };
  const submit = () => {
    onSubmit(value);
    trackSucceeded(...scaEvent(journey));
  };
  // The link stays enabled while isResending is true, so onResend must cope with repeated presses.
  const resend = () => {
    onResend();
    trackResend(...scaEvent(journey));
  };

  return (
    <OTPFrame
      testID={TEST.SCREEN}
      scrollTestID={TEST.SCROLLABLE}
      onClose={onClose}
      actions={
        <>
          <Button testID={TEST.SUBMIT} size="large" disabled={!isValid || isSubmitting} onPress={submit}>
            {isSubmitting ? 'Submitting code...' : 'Submit code'}
          </Button>
          <HStack flexWrap="wrap" justifyContent="center" gap="$1">
            <Text size="sm">Haven't received it?</Text>
            {/* A larger press area than the text. */}
            <TextLink py={14} my={-14} onPress={resend}>
              {isResending ? 'Resending code...' : 'Resend code'}
            </TextLink>
          </HStack>
        </>
      }
    >
      {title !== '' && (
        <ColorfulHeading size="h3" textAlign="center">
          {title}
        </ColorfulHeading>
      )}
      <OTPPicture source={image} />
      {subheading !== '' && (
        <ColorfulHeading size="h4" textAlign="center">
          {subheading}
        </ColorfulHeading>
      )}
      {receiver !== '' && <Text textAlign="center">{[text, receiver].filter(Boolean).join(' ')}.</Text>}
      <Text textAlign="center" highlight mt="$2">
        Security code
      </Text>
      <OTPInput
        ref={input}
        testID={TEST.INPUT}
        aria-label="Security code"
        length={LENGTH}
        value={value}
        onChangeText={change}
        autoFocus
      />
    </OTPFrame>
  );
}
