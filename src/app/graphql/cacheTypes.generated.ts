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
  "AccountBill",
  "AccountBillingPreference",
  "AccountBills",
  "AccountPlatform",
  "BankAccount",
  "BillBreakdown",
  "Customer",
  "CustomerBillingQuery",
  "CustomerTracking",
  "DashboardLink",
  "DashboardService",
  "DashboardServiceGroup",
  "DashboardServices",
  "DateValue",
  "EnergyTariff",
  "Finance",
  "FinanceAccount",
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
  "PaymentDetails",
  "PoundsValue",
  "Principal",
  "QuoteProtectorEligibility",
  "RecordedTime",
  "Referral",
  "ReferralPromotion",
  "ServiceGroupOverview",
  "Timestamp",
  "WhoAmI"
];