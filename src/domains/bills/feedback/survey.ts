import { atomWithPersistence } from '@/core/state/atomWithPersistence';

/** Which design of the bill the survey asks about. */
export const BillFeedbackCardVariant = { New: 'New', Old: 'Old' } as const;
export type BillFeedbackCardVariant = (typeof BillFeedbackCardVariant)[keyof typeof BillFeedbackCardVariant];

/** Whoever has answered isn't asked again. */
export const completedNewBillFeedbackForm = atomWithPersistence('completedNewBillFeedbackForm', false);
