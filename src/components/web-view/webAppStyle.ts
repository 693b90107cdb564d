/** The account web app's own bars, which the app's header replaces. */
export const HIDE_WEB_APP_HEADER_AND_FOOTER_CSS =
  '.apos-refreshable > .navbar { display: none; } .apos-refreshable > .footer { display: none; }';
