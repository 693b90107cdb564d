/** Hides the account web app's own header and footer, which the app's header replaces. */
export const HIDE_WEB_APP_HEADER_AND_FOOTER_CSS =
  '.apos-refreshable > .navbar { display: none; } .apos-refreshable > .footer { display: none; }';
