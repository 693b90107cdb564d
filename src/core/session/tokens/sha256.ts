import { sha256 as digest } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** The SHA-256 digest in hexadecimal. The platforms' own functions are asynchronous, and in browsers need https. */
export const sha256 = (text: string): string => bytesToHex(digest(utf8ToBytes(text)));
