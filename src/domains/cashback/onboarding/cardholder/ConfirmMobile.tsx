/*
 * Shows the form for the security code and a countdown after which another code can be requested.
 * The typed code, its error and the calls to verify, resend or go back belong to `useEditMobile`
 * and arrive as `edit`; only the input's focus and the countdown are handled here. `codeSentAt`
 * drives both: when it changes, the input is focused again and `OTPResend` starts afresh.
 */
import { useEffect, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { OTPInput } from '@/auth/otp/OTPInput';
import { uptime } from '@/core/platform/clock';
import { useAndroidBackButton } from '@/components/hooks';
import { Button, IconButton, makeStyles, Pressable, Typography } from '@/design-system/first';
import { ChevronLeftMediumIcon, MobileMediumIcon } from '@/design-system/icons';
import { formatMinuteAndSecond, usePageTimeout } from '../../shared/countdown';
import { FormPage } from './FormPage';
import type { useEditMobile } from './useEditMobile';

export const ConfirmMobileTest = {
  screen: 'confirm-mobile-screen',
  dismiss: 'confirm-mobile-dismiss',
  otp: 'confirm-mobile-otp',
  submit: 'confirm-mobile-submit',
};
export const OTPResendTest = { timer: 'otp-resend-timer', resend: 'otp-resend-resend' };

/**
 * Sets the length of the input, the number in the text and the moment at which the keyboard
 * closes.
 */
const OTPLength = 6;
/** Seconds until another code can be requested. */
const OTPTimeout = 120;

/**
 * Turns milliseconds into whole seconds, rounded down: 45,900 ms give 45. Without a time it counts
 * from now, which gives 0.
 */
const secondsSince = (time = uptime()) => Math.floor((uptime() - time) / 1000);

/** Asks for the code that was sent to the new number. */
export function ConfirmMobile({ edit }: { edit: ReturnType<typeof useEditMobile> }) {
  const { mobile, codeSentAt, code, codeError, setCode, isBusy, verify, resend, returnToNumber } = edit;
  const input = useRef<TextInputInstance>(null);
  // Returns true even while a request is running, so that the press counts as handled and does
  // nothing.
  useAndroidBackButton(() => {
    if (!isBusy) returnToNumber();
    return true;
  });
  // Another code was sent.
  useEffect(() => {
    // `autoFocus` works only when the input is mounted, and the input stays mounted when a code is
    // resent. While `codeSentAt` is undefined, the focus waits.
    if (codeSentAt !== undefined) input.current?.focus();
  }, [codeSentAt]);
  const change = (text: string) => {
    setCode(text);
    // Closes the keyboard, which would hide the button.
    if (text.length === OTPLength) input.current?.blur();
  };
  return (
    <FormPage
      testID={ConfirmMobileTest.screen}
      control={
        <IconButton
          testID={ConfirmMobileTest.dismiss}
          icon={ChevronLeftMediumIcon}
          label="Go back"
          onPress={returnToNumber}
        />
      }
      title="Enter the security code"
      text={`We've just sent an SMS with a ${OTPLength}-digit security code to ${mobile}.`}
      isBusy={isBusy}
      actions={
        <>
          <OTPResend key={codeSentAt} sentAt={codeSentAt} disabled={isBusy} onResend={resend} />
          <Button testID={ConfirmMobileTest.submit} disabled={isBusy} onPress={verify}>
            Verify mobile number
          </Button>
        </>
      }
    >
      <OTPInput
        ref={input}
        testID={ConfirmMobileTest.otp}
        aria-label="Security code"
        length={OTPLength}
        value={code}
        error={codeError}
        onChangeText={change}
        autoFocus
      />
    </FormPage>
  );
}

type ResendProps = {
  /** When the last code was sent. Missing while another one is requested. */
  sentAt?: number;
  disabled: boolean;
  onResend: () => void;
};

function OTPResend({ sentAt, disabled, onResend }: ResendProps) {
  const styles = useStyles();
  // Worked out once, as `usePageTimeout` counts on from the value it starts with. The `key` given
  // by `ConfirmMobile` mounts this component anew for another code; without it, the old countdown
  // would go on.
  const [seconds] = useState(() => secondsSince(sentAt));
  // A code sent 50 seconds ago leaves 120 - 50 = 70. One sent 130 seconds ago would give -10, so
  // it is raised to 0 and the resend button shows at once.
  const { secondsRemaining } = usePageTimeout(Math.max(0, OTPTimeout - seconds));
  if (secondsRemaining > 0) {
    return (
      <Typography testID={OTPResendTest.timer} variant="small" textAlign="center" style={styles.line}>
        Resend available in {formatMinuteAndSecond(secondsRemaining)}
      </Typography>
    );
  }
  return (
    <Pressable
      testID={OTPResendTest.resend}
      role="button"
      disabled={disabled}
      style={styles.resend}
      onPress={onResend}
    >
      <MobileMediumIcon size={16} color={styles.icon.color} />
      <Typography variant="smallHighlight">Resend code</Typography>
    </Pressable>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  line: { paddingVertical: 14 },
  resend: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(0.5),
    minHeight: 44,
  },
  icon: { color: colors.accent },
}));
