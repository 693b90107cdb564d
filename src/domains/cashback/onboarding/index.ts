export { CBCIDVerification } from './identity/CBCIDVerification';
export { requiresIDDocument, requiresIDRecheck, type Identity } from './identity/identityRules';
export { useIDVerificationRedirect } from './identity/useIDVerificationRedirect';
export { useIdentity } from './identity/useIdentity';
