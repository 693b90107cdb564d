import { atomWithPersistence } from '@/core/state/atomWithPersistence';

/** The bill design that the survey asks about. */
export const BillFeedbackCardVariant = { New: 'New', Old: 'Old' } as const;
export type BillFeedbackCardVariant = (typeof BillFeedbackCardVariant)[keyof typeof BillFeedbackCardVariant];

/** Whether the customer has answered the survey. Then the app doesn't ask again. */
export const completedNewBillFeedbackForm = atomWithPersistence('completedNewBillFeedbackForm', false);
