/*
 * Compares `sha256` with Node's digest for texts of 0 to 199 characters that mix one-, two- and
 * three-byte characters.
 */
import { createHash } from 'node:crypto';
import { sha256 } from './sha256';

it('gives the same digest as Node for texts of every length', () => {
  for (let length = 0; length < 200; length += 1) {
    const text = 'aé€9'.repeat(50).slice(0, length);
    expect(sha256(text)).toBe(createHash('sha256').update(text).digest('hex'));
  }
});
