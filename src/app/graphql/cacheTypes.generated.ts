export const possibleTypes = {};

export const typesWithoutId = [
  "AccessToken",
  "Customer",
  "PasswordReset",
  "Principal",
  "WhoAmI"
];