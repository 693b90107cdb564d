/** The phone's screen lock. `kind` is missing if the customer hasn't set one up. */
export type DeviceLock = { kind?: 'face' | 'fingerprint' | 'pin' };

/** The outcome of an unlock prompt. "refused" is a failed attempt, "broken" a prompt that couldn't be shown. */
export type PromptOutcome = 'accepted' | 'refused' | 'cancelled' | 'broken';
