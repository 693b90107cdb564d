export { CBCIDVerification } from './identity/CBCIDVerification';
export { useGetCbcAccountForIdVerificationQuery } from './identity/identity.generated';
export { requiresIDDocument, requiresIDRecheck, type Identity } from './identity/identityRules';
export { useIDVerificationRedirect } from './identity/useIDVerificationRedirect';
