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

/** Decrypts a session id. It holds the AES key that the app has made for one screen. */
function openSession(sessionId: string) {
  const { privateKey } = getKeys();
  try {
    // Some versions of Node refuse to remove this padding (PKCS #1), so it is removed here.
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

/** Encrypts a card's secret with the key inside the session id. */
export function encrypt(secret: string, sessionId: string) {
  const vector = randomBytes(16);
  const cipher = createCipheriv('aes-256-cbc', openSession(sessionId), vector);
  return {
    text: Buffer.concat([cipher.update(secret, 'ascii'), cipher.final()]).toString('base64'),
    initializationVector: [...vector],
  };
}

/** An ISO 9564 PIN block of format 2. */
export const pinBlock = (pin: string) => `2${pin.length}${pin}`.padEnd(16, 'F');
