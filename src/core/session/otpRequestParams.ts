/** The id of a function that the opening screen has left with `Callbacks`. */
type CallbackId = string;

/** All of them may be left out. A text that is null isn't shown. */
export type OTPRequestParams = {
  title?: string | null;
  subheading?: string | null;
  text?: string | null;
  /** What the check is for, in the analytics. */
  journey?: string;
  /** Before each code that is sent. */
  onInitialised?: CallbackId;
  onResendCode?: CallbackId;
  /** The code was right. */
  onMobileUpdateSuccess?: CallbackId;
  onFailed?: CallbackId;
  /** Takes the place of the way to the Home tab. */
  onClose?: CallbackId;
};
