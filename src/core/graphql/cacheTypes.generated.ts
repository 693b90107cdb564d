/**
 * Describes types of the API as plain data, from which cache.ts builds the policies of the Apollo
 * cache. The first table lists the concrete types behind each abstract one, so that a fragment on
 * EnergyMRMeter also matches an object whose type is EnergyMRGasMeter. The other two decide how
 * objects are stored and what happens when several queries write to the same place. The names must
 * be spelled as in the API's schema, since the cache looks them up by `__typename` and field name.
 */
export const possibleTypes = {
  "CbcTopupPaymentDetails": [
    "CbcTopupCardPayment",
    "CbcTopupOpenBankingPayment"
  ],
  "EnergyMRAccountService": [
    "EnergyMRElectricityService",
    "EnergyMRFitService",
    "EnergyMRGasService"
  ],
  "EnergyMRMeter": [
    "EnergyMRElectricityMeter",
    "EnergyMRFitMeter",
    "EnergyMRGasMeter"
  ],
  "FixedLineMyServicesServiceType": [
    "FixedLineMyServicesServiceTypeBroadband",
    "FixedLineMyServicesServiceTypeVoice"
  ]
};

/**
 * Each name gets a policy with `keyFields: false` and `merge: true`. Such an object is stored
 * inside its parent, and a later response adds to its fields instead of replacing it: after one
 * query for a Customer's accountID and another for its accountNumber, both can be read. CbcAccount
 * is an exception, because cache.ts replaces its whole policy with one that uses qvAccountId as
 * the key.
 */
export const typesWithoutId = [
  "AccessToken",
  "Account",
  "AccountBill",
  "AccountBillingPreference",
  "AccountBills",
  "AccountPlatform",
  "AvailableContactChannels",
  "BankAccount",
  "BillBreakdown",
  "BillingPreferences",
  "BillsPayments",
  "CardExpiry",
  "Cbc3DSTransaction",
  "CbcAccount",
  "CbcAccountInformation",
  "CbcApprovedChallenge",
  "CbcBalance",
  "CbcCanAddCard",
  "CbcCanOrderWallet",
  "CbcCardFlags",
  "CbcCardTransaction",
  "CbcDeliveryAddress",
  "CbcGroupedTransactions",
  "CbcHolderDetails",
  "CbcInsightsHighestEarningMonth",
  "CbcInsightsMagicTotal",
  "CbcInsightsMonth",
  "CbcInsightsRetailPartner",
  "CbcInsightsTotalEarned",
  "CbcLimits",
  "CbcLocation",
  "CbcMagicWinner",
  "CbcMagicWinners",
  "CbcNeedsKycChecks",
  "CbcPaymentInitiation",
  "CbcPaymentsMethods",
  "CbcPostalAddress",
  "CbcRefund",
  "CbcRefundComputation",
  "CbcRequiredAction",
  "CbcRetailPartner",
  "CbcSecureCvv2",
  "CbcSecurePan",
  "CbcSecurePin",
  "CbcTopUpAllowance",
  "CbcTopupCardPayment",
  "CbcTopupOpenBankingPayment",
  "CbcTransactionChallenge",
  "ChatAvailability",
  "ContactChannels",
  "CorrespondenceDetails",
  "Customer",
  "CustomerAccount",
  "CustomerBillingQuery",
  "CustomerTracking",
  "DashboardLink",
  "DashboardService",
  "DashboardServiceGroup",
  "DashboardServices",
  "DateValue",
  "DigitalSupport",
  "DirectDebitValidation",
  "EmailPendingVerification",
  "EnergyMRAddress",
  "EnergyMRElectricityMeter",
  "EnergyMRFitMeter",
  "EnergyMRFitMeterReading",
  "EnergyMRGasMeter",
  "EnergyMRHistoryRead",
  "EnergyMRMeterReadHistory",
  "EnergyMRMeterReading",
  "EnergyMRPagination",
  "EnergyMRRegisterReading",
  "EnergyMRSubmitResult",
  "EnergyTariff",
  "Finance",
  "FinanceAccount",
  "FinancePaymentMethod",
  "FinancePaymentMethodDetails",
  "FixedLineAppointment",
  "FixedLineMyServices",
  "FixedLineMyServicesServiceTypeBroadband",
  "FixedLineMyServicesServiceTypeVoice",
  "InsuranceAccount",
  "InsuranceAddress",
  "InsuranceCatalogEntry",
  "InsuranceEligibility",
  "InsurancePolicyCount",
  "InsurancePolicyCounts",
  "InsuranceProductCatalog",
  "InsurancePrompts",
  "MessengerChannel",
  "MeterReadingReminderPreferences",
  "ObfuscatedCorrespondenceDetails",
  "ObfuscatedCustomerAccount",
  "OpenBankingPayment",
  "Order",
  "OrderIntegrationIssues",
  "OrderService",
  "OrderSubproduct",
  "PasswordReset",
  "PaymentDetails",
  "PhoneCallChannel",
  "PoundsValue",
  "Principal",
  "PushNotificationsPreferences",
  "QuoteProtectorEligibility",
  "Referral",
  "ReferralPromotion",
  "ServiceGroupOverview",
  "Support",
  "SupportArticleContent",
  "SupportArticleFAQSubcategory",
  "SupportArticlePlace",
  "SupportOutcome",
  "SupportPhoneNumbers",
  "Timestamp",
  "WebChatChannel",
  "WhoAmI"
];

/**
 * Fields by parent type whose object holds a group of other fields and may come back as null. For
 * each, cache.ts registers mergeGroup, which takes precedence over the `merge: true` of the
 * object's own type. Suppose Query.customerBilling already holds paymentDetails and a query for
 * billingPreferences gets null: paymentDetails stays, and billingPreferences is filled in as null
 * if it wasn't there. Had the stored group contained only what that query asked for, the whole
 * group would become null.
 */
export const groupFields = {
  "Account": [
    "billingPreference"
  ],
  "AccountBillingPreference": [
    "directDebit"
  ],
  "AvailableContactChannels": [
    "phoneCall"
  ],
  "CbcCardTransaction": [
    "requiredAction"
  ],
  "Customer": [
    "accountEmailPendingVerificationInfo"
  ],
  "CustomerAccount": [
    "correspondenceDetails"
  ],
  "DigitalSupport": [
    "meterReadingReminderPreferences"
  ],
  "EnergyMRElectricityMeter": [
    "address"
  ],
  "EnergyMRFitMeter": [
    "address",
    "latestRead"
  ],
  "EnergyMRGasMeter": [
    "address"
  ],
  "Finance": [
    "account"
  ],
  "InsuranceAccount": [
    "policyCount"
  ],
  "InsurancePolicy": [
    "address"
  ],
  "InsurancePolicyCounts": [
    "boiler",
    "home",
    "ostrana",
    "velmont"
  ],
  "OrderService": [
    "fixedLineAppointment",
    "hasIntegrationIssues"
  ],
  "Query": [
    "availableContactChannels",
    "bills",
    "cbcAccountInformation",
    "cbcInsightsMagicWinners",
    "cbcLimits",
    "customerBilling",
    "digitalSupport",
    "energyMRMeterReadHistory",
    "finance",
    "insuranceProductCatalog",
    "validateDirectDebit"
  ],
  "Referral": [
    "promo"
  ],
  "SupportArticleWithMetaData": [
    "content"
  ]
};
