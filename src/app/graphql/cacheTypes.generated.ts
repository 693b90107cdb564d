export const possibleTypes = {};

export const typesWithoutId = [
  "AccessToken",
  "Account",
  "AccountPlatform",
  "Customer",
  "ObfuscatedCorrespondenceDetails",
  "ObfuscatedCustomerAccount",
  "PasswordReset",
  "Principal",
  "WhoAmI"
];