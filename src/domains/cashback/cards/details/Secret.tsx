import type { Kind } from './useDecryptValue';
import { SecureCVV, SecurePAN, SecurePIN, TryAgain, Waiting } from './secureValues';
import type { useCardSecrets } from './useCardSecrets';

const values = { PAN: SecurePAN, CVV: SecureCVV, PIN: SecurePIN };

type Props = { kind: Kind; secrets: ReturnType<typeof useCardSecrets>; onShown: () => void };

/** One secret of a card. It is asked for once there is a key under which it can come. */
export function Secret({ kind, secrets, onShown }: Props) {
  const { cardId, session, encryptedSession, hasFailed, tryAgain } = secrets;
  if (hasFailed) return <TryAgain onTryAgain={tryAgain} />;
  if (!session || !encryptedSession) return <Waiting />;
  const Value = values[kind];
  return (
    <Value
      cardId={cardId}
      session={session}
      sessionId={encryptedSession}
      onDecrypted={(value) => {
        secrets.setValue(kind, value);
        onShown();
      }}
      onRenew={tryAgain}
    />
  );
}
