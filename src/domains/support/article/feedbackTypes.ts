/** The reasons for negative feedback, as the API names them. */
export const feedbackTypes = [
  { label: 'Inaccurate - different to app / website', value: 'INACCURATE' },
  { label: 'Unclear - difficult to understand', value: 'UNCLEAR' },
  { label: 'Missing info - relevant but not comprehensive', value: 'MISSING_INFO' },
  { label: 'Irrelevant - doesn’t match the title', value: 'IRRELEVANT' },
  { label: 'Errors - typos or broken links', value: 'ERRORS' },
  { label: 'Other', value: 'OTHER' },
];
