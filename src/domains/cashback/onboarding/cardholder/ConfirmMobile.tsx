import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { OTPInput } from '@/auth/otp/OTPInput';
import { useAndroidBackButton } from '@/components/hooks';
import { Button, IconButton, makeStyles, Pressable, Typography } from '@/design-system/first';
import { ChevronLeftMediumIcon, MobileMediumIcon } from '@/design-system/icons';
import { formatMinuteAndSecond, usePageTimeout } from '../../countdown';
import { FormPage } from './FormPage';
import type { useEditMobile } from './useEditMobile';

export const ConfirmMobileTest = {
  screen: 'confirm-mobile-screen',
  dismiss: 'confirm-mobile-dismiss',
  otp: 'confirm-mobile-otp',
  submit: 'confirm-mobile-submit',
};
export const OTPResendTest = { timer: 'otp-resend-timer', resend: 'otp-resend-resend' };

const OTPLength = 6;
/** Seconds before another code can be asked for. */
const OTPTimeout = 120;

/** Takes the code that went to the new number. */
export function ConfirmMobile({ edit }: { edit: ReturnType<typeof useEditMobile> }) {
  const { mobile, code, codeError, setCode, isBusy, verify, resend, returnToNumber } = edit;
  const input = useRef<TextInputInstance>(null);
  useAndroidBackButton(() => {
    returnToNumber();
    return true;
  });
  const change = (text: string) => {
    setCode(text);
    // The keyboard would hide the button.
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
          <OTPResend
            disabled={isBusy}
            onResend={async () => {
              await resend();
              input.current?.focus();
            }}
          />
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

function OTPResend({ disabled, onResend }: { disabled: boolean; onResend: () => void }) {
  const styles = useStyles();
  const { secondsRemaining, reset } = usePageTimeout(OTPTimeout);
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
      onPress={() => {
        reset();
        onResend();
      }}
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
