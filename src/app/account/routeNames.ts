export const AccountRoutes = {
  Processing: 'AccountProcessing',
} as const;

export default AccountRoutes;
