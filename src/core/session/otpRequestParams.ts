/** The id of a callback that the opening screen has stored with `Callbacks`. */
type CallbackId = string;

/** Parameters of the security check. A text that is null isn't shown. */
export type OTPRequestParams = {
  title?: string | null;
  subheading?: string | null;
  text?: string | null;
  /** The picture above the code. */
  image?: 'code' | 'mobileNumber';
  /** The purpose of the check, for analytics. */
  journey?: string;
  /** Called before each code is sent. */
  onInitialised?: CallbackId;
  onResendCode?: CallbackId;
  /** Called when the code was right. */
  onMobileUpdateSuccess?: CallbackId;
  onFailed?: CallbackId;
  /** Called instead of opening the Home tab when the customer closes the check. */
  onClose?: CallbackId;
};
