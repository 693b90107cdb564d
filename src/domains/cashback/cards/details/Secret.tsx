import { useForbiddenCapture } from '@/components/secret-screen';
import type { Secrets } from './SecretVisit';
import { SecureCVV, SecurePAN, SecurePIN, TryAgain } from './secureValues';
import type { Kind } from './useDecryptValue';

const values = { PAN: SecurePAN, CVV: SecureCVV, PIN: SecurePIN };

type Props = { kind: Kind; secrets: Secrets };

/** One secret of a card. It is requested only with a session key that can decrypt it. */
export function Secret({ kind, secrets }: Props) {
  useForbiddenCapture();
  const { cardId, session, encryptedSession, tryAgain } = secrets;
  if (!session || !encryptedSession) return <TryAgain onTryAgain={() => void tryAgain()} />;
  const Value = values[kind];
  return (
    <Value
      cardId={cardId}
      session={session}
      sessionId={encryptedSession}
      onDecrypted={(value) => secrets.setValue(kind, value)}
      onRenew={tryAgain}
    />
  );
}
