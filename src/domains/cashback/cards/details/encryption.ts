import { cbc } from '@noble/ciphers/aes.js';
import { bytesToHex, randomBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { PKCS1_KEM } from 'micro-rsa-dsa-dh/rsa.js';

const fromBase64 = (text: string) => Uint8Array.from(atob(text), (byte) => byte.charCodeAt(0));
const toBase64 = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes));
const toNumber = (bytes: Uint8Array) => BigInt(`0x${bytesToHex(bytes)}`);

const SEQUENCE = 0x30;

/** The two numbers that an RSA key consists of, from either form in which services write one. */
function readPublicKey(pem: string) {
  const bytes = fromBase64(pem.replace(/-----[^-]+-----|\s/g, ''));
  let at = 0;
  /** Steps over the beginning of the next element. */
  const open = () => {
    const type = bytes[at++];
    let length = bytes[at++]!;
    if (length > 127) {
      let digits = length - 128;
      for (length = 0; digits > 0; digits--) length = length * 256 + bytes[at++]!;
    }
    return { type, length };
  };
  const readNumber = ({ length }: { length: number }) => toNumber(bytes.subarray(at, (at += length)));

  open();
  let first = open();
  if (first.type === SEQUENCE) {
    // The name of the algorithm, and then the key itself as a string of bits, of which the first says nothing.
    at += first.length;
    open();
    at++;
    open();
    first = open();
  }
  return { n: readNumber(first), e: readNumber(open()) };
}

export type Session = {
  /** The key, for this phone alone. */
  session: string;
  /** The same, for the card service alone. */
  encryptedSession: string;
};

/** Makes a key under which the card service sends secrets. */
export function newSession(publicKey: string): Session {
  // The service expects 32 letters, and not the bytes that they stand for.
  const session = btoa(bytesToHex(randomBytes(16)));
  const encrypted = PKCS1_KEM.encrypt(readPublicKey(publicKey), utf8ToBytes(session));
  return { session, encryptedSession: toBase64(encrypted) };
}

/** Fails if the value was encrypted under another key. */
export function decrypt(value: string, initializationVector: readonly number[], session: string) {
  const bytes = cbc(fromBase64(session), Uint8Array.from(initializationVector)).decrypt(fromBase64(value));
  return String.fromCharCode(...bytes);
}
