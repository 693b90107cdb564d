import { phone } from '../phone-panel/phone';

/** The browser's clock, plus the minutes that were skipped in the phone panel. */
export const now = () => Date.now() + phone.state.skippedMinutes * 60_000;
