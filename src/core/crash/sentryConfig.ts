/**
 * Lists the GraphQL errors that count as expected, by message and by code. Keys are operation
 * names in their exact spelling, or "global" for every operation, and both apply together. A
 * message entry matches as a part of the error's message, so a short text covers many errors,
 * while a code must match whole.
 */
type Filters = Record<string, readonly string[]>;

/** Expected GraphQL errors, by operation. They are never reported. */
export const sentryConfig: {
  outboundFilter: { gql: { errorMessages: Filters; errorCodes: Filters } };
} = {
  outboundFilter: {
    gql: {
      errorMessages: {
        global: [
          'ValidationError',
          'AccountProcessing',
          'InputValidationError',
          'DeprecatedAppError',
          'HttpLarkspireError',
          'The operation was aborted.',
        ],
        CbcSetCardHolderMobile: ['OTPRequiredError'],
        GetCBCWallets: ['SCA is required'],
        SetupDirectDebit: ['failed validation of Direct Debit details', 'no postal address for account'],
      },
      errorCodes: {
        global: ['UNAUTHENTICATED'],
        CbcVerifyCardHolderMobile: ['BAD_USER_INPUT'],
        EnergyMRAccountServices: ['NO_SERVICES'],
        EnergyMRAccountMeters: ['NO_SERVICES'],
      },
    },
  },
};
