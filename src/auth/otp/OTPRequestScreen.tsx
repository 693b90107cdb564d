/*
 * Connects the state of the security check to its two views. One hook call above both holds the
 * step, the code and the handlers, so these outlive the switch from one view to the other. The
 * route's parameters affect only the texts and picture of the second view.
 */
import { CodeIllustration, MobileNumberIllustration } from '@/design-system/illustrations';
import { OTPRequest } from './OTPRequest';
import { OTPVerify } from './OTPVerify';
import { useOTPRequest } from './useOTPRequest';

const images = { code: CodeIllustration, mobileNumber: MobileNumberIllustration };

/** The security check: the customer enters a code that is sent to their phone. */
export function OTPRequestScreen() {
  const check = useOTPRequest();
  // Defaults replace only undefined. A null title or text gets past them, becomes '' below and is
  // then left out by the view.
  const {
    image = 'code',
    title = 'Security check',
    subheading,
    text = 'A text message with your secure code has just been sent to',
  } = check.params;

  return check.step === 'READY' ? (
    <OTPRequest
      onClose={check.close}
      onSubmit={check.start}
      requestingOTP={check.isIssuing}
      obfuscatedMobile={check.mobile}
      mobileLoading={check.isLoading}
      mobileFailed={check.hasFailed}
      journey={check.journey}
    />
  ) : (
    <OTPVerify
      image={images[image]}
      title={title ?? ''}
      subheading={subheading ?? ''}
      text={text ?? ''}
      obfuscatedMobile={check.mobile}
      value={check.code}
      isValid={check.code.length === 6}
      isSubmitting={check.isSubmitting}
      isResending={check.isIssuing}
      onChange={check.setCode}
      onSubmit={check.submitCode}
      onResend={check.resend}
      onClose={check.close}
      journey={check.journey}
    />
  );
}
