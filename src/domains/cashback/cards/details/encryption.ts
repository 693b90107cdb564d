import { cbc } from '@noble/ciphers/aes.js';
import { bytesToHex, randomBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { PKCS1_KEM } from 'micro-rsa-dsa-dh/rsa.js';

const fromBase64 = (text: string) => Uint8Array.from(atob(text), (byte) => byte.charCodeAt(0));
const toBase64 = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes));
const toNumber = (bytes: Uint8Array) => BigInt(`0x${bytesToHex(bytes)}`);

const SEQUENCE = 0x30;

/** Reads the modulus and exponent of an RSA public key in the SPKI or PKCS #1 format. */
function readPublicKey(pem: string) {
  const bytes = fromBase64(pem.replace(/-----[^-]+-----|\s/g, ''));
  let at = 0;
  /** Reads the type and length of the next DER element. */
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
    // SPKI has the name of the algorithm first, and then the key in a bit string, whose first byte isn't part of it.
    at += first.length;
    open();
    at++;
    open();
    first = open();
  }
  return { n: readNumber(first), e: readNumber(open()) };
}

export type Session = {
  /** The session key. It never leaves the phone unencrypted. */
  session: string;
  /** The session key, encrypted for the card service. */
  encryptedSession: string;
};

/** Creates a session key, with which the card service encrypts the secrets. */
export function newSession(publicKey: string): Session {
  // The service expects the text of 32 hex digits, and not the 16 bytes that they stand for.
  const session = btoa(bytesToHex(randomBytes(16)));
  const encrypted = PKCS1_KEM.encrypt(readPublicKey(publicKey), utf8ToBytes(session));
  return { session, encryptedSession: toBase64(encrypted) };
}

/** Throws if the value was encrypted with another key. */
export function decrypt(value: string, initializationVector: readonly number[], session: string) {
  const bytes = cbc(fromBase64(session), Uint8Array.from(initializationVector)).decrypt(fromBase64(value));
  return String.fromCharCode(...bytes);
}
