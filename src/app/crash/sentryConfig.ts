type Filters = Record<string, readonly string[]>;

/** GraphQL errors that are part of daily life and never reported, by operation. */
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
        GetCBCWallets: ['SCA is required'],
        SetupDirectDebit: ['failed validation of Direct Debit details', 'no postal address for account'],
      },
      errorCodes: {
        global: ['UNAUTHENTICATED'],
        EnergyMRAccountServices: ['NO_SERVICES'],
        EnergyMRAccountMeters: ['NO_SERVICES'],
      },
    },
  },
};
