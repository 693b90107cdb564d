export const DashboardRoutes = {
  Root: 'Dashboard',
  DirectDebitModal: 'DashboardDirectDebitModal',
  DirectDebitSetup: 'DashboardDirectDebitSetup',
  DirectDebitLegalAgreements: 'DashboardDirectDebitLegalAgreements',
  DirectDebitConfirm: 'DashboardDirectDebitConfirm',
  DirectDebitContact: 'DashboardDirectDebitContact',
  DirectDebitGuarantee: 'DashboardDirectDebitGuarantee',
  DirectDebitSetupSuccess: 'DashboardDirectDebitSetupSuccess',
  OutstandingBalance: 'DashboardOutstandingBalance',
  HomeInsuranceRenewalDate: 'DashboardHomeInsuranceRenewalDate',
  HomeInsuranceQuote: 'HomeInsuranceQuote',
  MovingHome: 'MovingHome',
  UpgradeSIM: 'DashboardUpgradeSIM',
  FixedLineEquipmentUpgrade: 'DashboardFixedLineEquipmentUpgrade',
  NotificationCenter: 'NotificationCenter',
  DashboardFeedback: 'DashboardFeedback',
  ReferAFriend: 'ReferAFriend',
} as const;

export const IncentivesRoutes = {
  ReferAFriend: 'ReferAFriend',
  ReferAFriendTnC: 'ReferAFriendTnC',
} as const;

export const MobileRoutes = {
  List: 'Mobiles',
} as const;

export const ServicesRoutes = {
  ServicesList: 'ServicesList',
} as const;

export default DashboardRoutes;
