export const possibleTypes = {
  "EnergyMRAccountService": [
    "EnergyMRElectricityService",
    "EnergyMRFitService",
    "EnergyMRGasService"
  ],
  "FixedLineMyServicesServiceType": [
    "FixedLineMyServicesServiceTypeBroadband",
    "FixedLineMyServicesServiceTypeVoice"
  ]
};

export const typesWithoutId = [
  "AccessToken",
  "Account",
  "AccountPlatform",
  "Customer",
  "CustomerTracking",
  "DashboardLink",
  "DashboardService",
  "DashboardServiceGroup",
  "DashboardServices",
  "DateValue",
  "EnergyTariff",
  "FixedLineMyServices",
  "FixedLineMyServicesServiceTypeBroadband",
  "FixedLineMyServicesServiceTypeVoice",
  "InsuranceAccount",
  "InsuranceEligibility",
  "InsurancePolicyCount",
  "InsurancePolicyCounts",
  "InsurancePrompts",
  "ObfuscatedCorrespondenceDetails",
  "ObfuscatedCustomerAccount",
  "Order",
  "OrderService",
  "PasswordReset",
  "Principal",
  "QuoteProtectorEligibility",
  "RecordedTime",
  "Referral",
  "ReferralPromotion",
  "ServiceGroupOverview",
  "WhoAmI"
];