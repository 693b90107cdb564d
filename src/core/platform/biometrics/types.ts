/** How the phone can be unlocked. A missing kind means that the customer has set nothing up. */
export type DeviceLock = { kind?: 'face' | 'fingerprint' | 'pin' };

/** Each prompt ends in one of these. "refused" is an attempt that failed, "broken" a prompt that couldn't be used. */
export type PromptOutcome = 'accepted' | 'refused' | 'cancelled' | 'broken';
