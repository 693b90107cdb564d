/*
 * Turns an encrypted card secret into readable text during rendering, then reports the outcome in
 * effects. The pure part, read, gives a value, an error or neither; the hook memoizes that result,
 * passes a value to onDecrypted and sends an error to crash reporting.
 */
import { useEffect, useEffectEvent, useMemo } from 'react';
import { captureException } from '@/core/crash';
import type { CARD_DETAILS } from '../../shared/constants';
import { decrypt } from './encryption';
import { extractPin, formatCardNumber } from './formats';

export type Kind = keyof typeof CARD_DETAILS;

/**
 * A formatter returns null for text that doesn't fit its kind. CVV passes through unchanged, so
 * there only an empty text is rejected.
 */
const formats: Record<Kind, (text: string) => string | null> = {
  PAN: formatCardNumber,
  CVV: (text) => text,
  PIN: extractPin,
};

type Secret = {
  valueType: Kind;
  encryptedValue?: string;
  initializationVector?: readonly number[];
  session: string;
};

function read({ valueType, encryptedValue, initializationVector, session }: Secret) {
  // Neither value nor error means that the response isn't there yet, so hasFailed stays false
  // while loading.
  if (!encryptedValue || !initializationVector) return {};
  try {
    const value = formats[valueType](decrypt(encryptedValue, initializationVector, session));
    return value ? { value } : { error: new Error('The decrypted value has the wrong format') };
  } catch (error) {
    return { error };
  }
}

/** Decrypts a secret. Only the calling component holds the value. */
export function useDecryptValue({
  onDecrypted,
  ...secret
}: Secret & { onDecrypted?: (value: string) => void }) {
  const { valueType, encryptedValue, initializationVector, session } = secret;
  // Memoized so that a failure keeps the same error object between renders; a new one each time
  // would make the effect below report it again.
  const { value, error } = useMemo(
    () => read({ valueType, encryptedValue, initializationVector, session }),
    [valueType, encryptedValue, initializationVector, session],
  );
  // Calls the latest onDecrypted without making it a dependency, so a parent that passes a new
  // function on each render isn't told the same value again.
  const tell = useEffectEvent((text: string) => onDecrypted?.(text));
  useEffect(() => {
    if (value) tell(value);
  }, [value]);
  useEffect(() => {
    if (!error) return;
    const message = `Unable to decrypt ${valueType}`;
    captureException(error, { tags: { namespace: 'cashback' }, contexts: { extra: { message } } });
  }, [error, valueType]);
  return { value, hasFailed: error !== undefined };
}
