/** The reasons for negative feedback. The API gets the name of the member. */
export const FeedbackType = {
  OTHER: 0,
  INACCURATE: 1,
  UNCLEAR: 2,
  MISSING_INFO: 3,
  IRRELEVANT: 4,
  ERRORS: 5,
} as const;
export type FeedbackType = (typeof FeedbackType)[keyof typeof FeedbackType];

export const nameOf = (type: FeedbackType) =>
  Object.entries(FeedbackType).find(([, value]) => value === type)![0];

export const feedbackTypes = [
  { label: 'Inaccurate - different to app / website', value: FeedbackType.INACCURATE },
  { label: 'Unclear - difficult to understand', value: FeedbackType.UNCLEAR },
  { label: 'Missing info - relevant but not comprehensive', value: FeedbackType.MISSING_INFO },
  { label: 'Irrelevant - doesn’t match the title', value: FeedbackType.IRRELEVANT },
  { label: 'Errors - typos or broken links', value: FeedbackType.ERRORS },
  { label: 'Other', value: FeedbackType.OTHER },
];
