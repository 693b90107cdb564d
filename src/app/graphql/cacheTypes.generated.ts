export const possibleTypes = {};

export const typesWithoutId = [
  "AccessToken",
  "Account",
  "AccountPlatform",
  "Customer",
  "CustomerTracking",
  "ObfuscatedCorrespondenceDetails",
  "ObfuscatedCustomerAccount",
  "PasswordReset",
  "Principal",
  "RecordedTime",
  "WhoAmI"
];