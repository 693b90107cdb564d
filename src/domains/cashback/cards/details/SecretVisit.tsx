import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { copySecret, SecretScreen } from '@/components/secret-screen';
import { SecretTime } from './SecretTime';
import { useGetCbcSecureCardDataPublicKeyQuery } from './secrets.generated';
import type { Kind } from './useDecryptValue';
import { useSession } from './useSession';
import { useVisit } from './useVisit';

export type Secrets = ReturnType<typeof useSecrets>;

type Props = {
  cardId: string;
  walletId: string;
  /** The secret that is shown at once. */
  first?: Kind;
  children: (secrets: Secrets) => ReactNode;
};

/**
 * The frame of a screen that shows a card's secrets. It drops them, and the key that could decrypt them, as soon as the
 * customer leaves the screen or the app.
 */
export function SecretVisit({ cardId, walletId, first, children }: Props) {
  const [hasBegun, setBegun] = useState(false);
  const response = useGetCbcSecureCardDataPublicKeyQuery({ context: { withCastleToken: true } });
  const { visit, startAnew, repeat, noteAsked } = useVisit(first);
  return (
    <SecretScreen onForget={() => startAnew()}>
      <NavigationContainer title="Card details">
        <ResponseHandler data={response} title="Loading yours secure card details">
          <View style={styles.time}>
            <SecretTime walletId={walletId} hasBegun={hasBegun} />
          </View>
          <Visit
            key={`${cardId} ${visit.count}`}
            cardId={cardId}
            publicKey={response.data?.publicKey ?? null}
            first={visit.first}
            onAsked={noteAsked}
            onShown={() => {
              noteAsked();
              setBegun(true);
            }}
            onFailed={async (kind) => {
              // The card service may have a new public key.
              await response.refetch().catch(() => {});
              // If the customer has left the screen meanwhile, the secret stays hidden.
              repeat(kind);
            }}
          >
            {children}
          </Visit>
        </ResponseHandler>
      </NavigationContainer>
    </SecretScreen>
  );
}

const styles = StyleSheet.create({ time: { paddingTop: 16 } });

type VisitProps = Omit<Props, 'walletId'> & {
  publicKey: string | null;
  /** Called when the customer asks for a secret. */
  onAsked: (kind: Kind) => void;
  /** Called when a secret was decrypted. */
  onShown: () => void;
  onFailed: (kind?: Kind) => Promise<void>;
};

const Visit = ({ children, ...visit }: VisitProps) => children(useSecrets(visit));

function useSecrets({ cardId, publicKey, first, onAsked, onShown, onFailed }: Omit<VisitProps, 'children'>) {
  const held = useSession(publicKey, cardId);
  /** Only one secret is shown at a time. */
  const [revealed, setRevealed] = useState<{ kind?: Kind; value?: string }>({ kind: first });
  return {
    cardId,
    ...held,
    revealed: revealed.kind,
    reveal(kind: Kind) {
      onAsked(kind);
      setRevealed({ kind });
    },
    /** Ignores a value that arrives when its secret is hidden again. */
    setValue(kind: Kind, value: string) {
      setRevealed((shown) => (shown.kind === kind ? { kind, value } : shown));
      onShown();
    },
    copy(kind: Kind) {
      if (revealed.kind === kind && revealed.value) copySecret(revealed.value);
    },
    tryAgain: () => onFailed(revealed.kind),
  };
}
