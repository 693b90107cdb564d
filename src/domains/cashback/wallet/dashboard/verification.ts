import { requiresIDDocument, requiresIDRecheck, type Identity } from '../../onboarding';
import { canActivateFirstCard } from './walletRules';

type Account = Identity & { needsKycChecks?: { applicantName?: string | null } | null };
type Wallets = Parameters<typeof canActivateFirstCard>[0];

/** What the customer has to see to before they can pay. */
export function getVerification(account: Account | null | undefined, wallets: Wallets) {
  const cardToActivate = canActivateFirstCard(wallets);
  const needsDocument = requiresIDDocument(account);
  return {
    cardToActivate,
    requiresIDDocument: needsDocument,
    requiresIDRecheck: requiresIDRecheck(account),
    /** Who has to prove their identity. */
    requiredDocumentName: account?.needsKycChecks?.applicantName,
    /** Otherwise the customer goes straight to their only wallet. */
    showCashbackDashboard: wallets.length !== 1 || cardToActivate || needsDocument,
  };
}

export type Verification = ReturnType<typeof getVerification>;
