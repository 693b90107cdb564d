export const RequestStatus = {
  Done: 'DONE',
  Failed: 'FAILED'
} as const;

export type RequestStatus = typeof RequestStatus[keyof typeof RequestStatus];