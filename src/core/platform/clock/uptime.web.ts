import { phone } from '../phone-panel/phone';

/** The time since the page loaded, plus the minutes that were skipped in the phone panel. */
export const uptime = () => performance.now() + phone.state.skippedMinutes * 60_000;
