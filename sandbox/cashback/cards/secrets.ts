import { constants, createCipheriv, generateKeyPairSync, privateDecrypt, randomBytes } from 'node:crypto';
import { ApiError } from '../../core/graphql';

let keys: ReturnType<typeof newKeys> | undefined;
const newKeys = () =>
  generateKeyPairSync('rsa', {
    modulusLength: 2048,
    publicKeyEncoding: { type: 'spki', format: 'pem' },
    privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
  });
const getKeys = () => (keys ??= newKeys());

export const getPublicKey = () => getKeys().publicKey;

/** The key that a phone has made for one screen. */
function openSession(sessionId: string) {
  const { privateKey } = getKeys();
  try {
    // Node leaves the removal of this padding to its callers.
    const padded = privateDecrypt(
      { key: privateKey, padding: constants.RSA_NO_PADDING },
      Buffer.from(sessionId, 'base64'),
    );
    if (padded[0] !== 0 || padded[1] !== 2) throw new Error('This is no session');
    const key = Buffer.from(padded.subarray(padded.indexOf(0, 2) + 1).toString('ascii'), 'base64');
    if (key.length !== 32) throw new Error('A session has a key of 32 bytes');
    return key;
  } catch {
    throw new ApiError('Invalid session', 'BAD_USER_INPUT');
  }
}

/** Makes a secret readable for the phone that has the session's key, and for nobody else. */
export function encrypt(secret: string, sessionId: string) {
  const vector = randomBytes(16);
  const cipher = createCipheriv('aes-256-cbc', openSession(sessionId), vector);
  return {
    text: Buffer.concat([cipher.update(secret, 'ascii'), cipher.final()]).toString('base64'),
    initializationVector: [...vector],
  };
}

/** A PIN as card systems hand it on. */
export const pinBlock = (pin: string) => `2${pin.length}${pin}`.padEnd(16, 'F');
