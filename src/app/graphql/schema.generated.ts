export const RequestStatus = {
  Done: 'DONE',
  Failed: 'FAILED'
} as const;

export type RequestStatus = typeof RequestStatus[keyof typeof RequestStatus];
export const TrackingEventName = {
  FeedbackModalViewed: 'FEEDBACK_MODAL_VIEWED'
} as const;

export type TrackingEventName = typeof TrackingEventName[keyof typeof TrackingEventName];
export const TrackingEventOrigin = {
  MyAccount: 'MY_ACCOUNT'
} as const;

export type TrackingEventOrigin = typeof TrackingEventOrigin[keyof typeof TrackingEventOrigin];