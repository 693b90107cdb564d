import type { DirectDebitInput } from '@/core/graphql/schema.generated';
import { route } from '@/core/navigation/route';

export const DashboardRoutes = {
  Root: route('Dashboard'),
  DirectDebitModal: route('DashboardDirectDebitModal'),
  DirectDebitSetup: route('DashboardDirectDebitSetup'),
  DirectDebitLegalAgreements: route<{ directDebit?: DirectDebitInput }>(
    'DashboardDirectDebitLegalAgreements',
  ),
  DirectDebitConfirm: route<{ directDebit?: DirectDebitInput }>('DashboardDirectDebitConfirm'),
  DirectDebitContact: route('DashboardDirectDebitContact'),
  DirectDebitGuarantee: route('DashboardDirectDebitGuarantee'),
  DirectDebitSetupSuccess: route('DashboardDirectDebitSetupSuccess'),
  OutstandingBalance: route('DashboardOutstandingBalance'),
  HomeInsuranceRenewalDate: route('DashboardHomeInsuranceRenewalDate'),
  HomeInsuranceQuote: route('HomeInsuranceQuote'),
  MovingHome: route('MovingHome'),
  UpgradeSIM: route('DashboardUpgradeSIM'),
  FixedLineEquipmentUpgrade: route('DashboardFixedLineEquipmentUpgrade'),
  NotificationCenter: route('NotificationCenter'),
  DashboardFeedback: route('DashboardFeedback'),
  ReferAFriend: route('ReferAFriend'),
};

export const IncentivesRoutes = {
  ReferAFriend: route('ReferAFriend'),
  ReferAFriendTnC: route('ReferAFriendTnC'),
};

export const MobileRoutes = {
  List: route('Mobiles'),
};

export const ServicesRoutes = {
  ServicesList: route('ServicesList'),
};

export default DashboardRoutes;
