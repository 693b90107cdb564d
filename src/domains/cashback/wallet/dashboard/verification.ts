import { requiresIDDocument, requiresIDRecheck, type Identity } from '../../onboarding';
import { canActivateFirstCard } from './walletRules';

type Account = Identity & { needsKycChecks?: { applicantName?: string | null } | null };
type Wallets = Parameters<typeof canActivateFirstCard>[0];

/** The steps that the customer has to take before they can pay. */
export function getVerification(account: Account | null | undefined, wallets: Wallets) {
  const cardToActivate = canActivateFirstCard(wallets);
  const needsDocument = requiresIDDocument(account);
  return {
    cardToActivate,
    requiresIDDocument: needsDocument,
    requiresIDRecheck: requiresIDRecheck(account),
    /** The person who has to prove their identity. */
    requiredDocumentName: account?.needsKycChecks?.applicantName,
    /** If false, the customer is redirected to their only wallet. */
    showCashbackDashboard: wallets.length !== 1 || cardToActivate || needsDocument,
  };
}

export type Verification = ReturnType<typeof getVerification>;
