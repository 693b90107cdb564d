import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { copyText } from '@/app/platform/clipboard';
import type { Kind } from './useDecryptValue';
import { useSession } from './useSession';

/** What a screen knows of a card's secrets: the one that is shown now, and the key under which it came. */
export function useCardSecrets(cardId: string, first?: Kind) {
  const { renew, ...session } = useSession(cardId);
  const [revealed, setRevealed] = useState<{ kind?: Kind; value?: string }>({ kind: first });
  const forget = () => {
    setRevealed({});
    renew();
  };

  const isFocused = useIsFocused();
  const leave = useEffectEvent(forget);
  useEffect(() => {
    if (!isFocused) leave();
  }, [isFocused]);

  return {
    cardId,
    ...session,
    revealed: revealed.kind,
    reveal: (kind: Kind) => setRevealed({ kind }),
    forget,
    /** A secret has been read. What comes late belongs to one that is hidden again. */
    setValue: (kind: Kind, value: string) =>
      setRevealed((shown) => (shown.kind === kind ? { kind, value } : shown)),
    copy(kind: Kind) {
      if (revealed.kind === kind && revealed.value) void copyText(revealed.value);
    },
  };
}
