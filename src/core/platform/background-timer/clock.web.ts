import { phone } from '../phone-panel/phone';

/** Time that was skipped at the panel has passed for the app. */
export const now = () => Date.now() + phone.state.skippedMinutes * 60_000;
