import { KYC_STATUS } from '../../shared/constants';

/** The account's data about its holder's identity check. */
export type Identity = {
  kycStatus?: string | null;
  needsKycChecks?: { needsKycChecks: boolean; neededCheck?: string | null; reason?: string | null } | null;
};
type Account = Identity | null | undefined;

/** The state of the account's check as a text, to notice changes. */
export const checkStateOf = (account: Identity) => JSON.stringify(account.needsKycChecks);

/**
 * The check that is still needed. An account that needs none still has the result of its last one, which no longer
 * matters.
 */
const missing = (account: Account) =>
  account?.needsKycChecks?.needsKycChecks ? account.needsKycChecks : undefined;

/** The check has failed for good, so the customer gets no card. */
export const hasFailed = (account: Account) => missing(account)?.reason === 'CHECK_FAILED_PERMANENTLY';

export const isVerificationProcessing = (account: Account) => missing(account)?.reason === 'AWAITING_RESULT';

/** No check was ever started for the order of the card. */
export const noIDChecksInitiated = (account: Account) =>
  missing(account)?.neededCheck === 'ID_CHECK' && missing(account)?.reason === 'UNKNOWN';

/** The customer has to send a photo of an identity document. */
export const requiresIDDocument = (account: Account) =>
  missing(account)?.neededCheck === 'DOCUMENT_CHECK' &&
  !hasFailed(account) &&
  !isVerificationProcessing(account);

/** The customer has to do something, or to know something, before the card comes. */
export const needsAttention = (account: Account) =>
  hasFailed(account) ||
  noIDChecksInitiated(account) ||
  isVerificationProcessing(account) ||
  requiresIDDocument(account);

/** The last photo couldn't be used. */
export const requiresIDDocumentRetry = (account: Account) =>
  missing(account)?.reason === 'CHECK_FAILED_NEEDS_REUPLOAD';

/** An earlier check has expired, so the cardholder has to prove their identity again. */
export const requiresIDRecheck = (account: Account) =>
  missing(account) !== undefined && account?.kycStatus === KYC_STATUS.SDD_EXPIRED;
