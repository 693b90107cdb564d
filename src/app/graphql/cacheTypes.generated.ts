export const possibleTypes = {};

export const typesWithoutId = [
  "AccessToken",
  "Account",
  "Customer",
  "PasswordReset",
  "Principal",
  "WhoAmI"
];