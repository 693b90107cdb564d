import { KYC_STATUS } from '../../shared/constants';

/** What the account says of its holder's identity. */
export type Identity = {
  kycStatus?: string | null;
  needsKycChecks?: { needsKycChecks: boolean; neededCheck?: string | null; reason?: string | null } | null;
};
type Account = Identity | null | undefined;

/** What is still to be checked. An account that needs no check keeps the outcome of its last one, which is no news. */
const missing = (account: Account) =>
  account?.needsKycChecks?.needsKycChecks ? account.needsKycChecks : undefined;

/** Nothing more can be done about it: there will be no card. */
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

/** The last photo couldn't be used. */
export const requiresIDDocumentRetry = (account: Account) =>
  missing(account)?.reason === 'CHECK_FAILED_NEEDS_REUPLOAD';

/** A cardholder of long standing has to prove it once more. */
export const requiresIDRecheck = (account: Account) =>
  missing(account) !== undefined && account?.kycStatus === KYC_STATUS.SDD_EXPIRED;
