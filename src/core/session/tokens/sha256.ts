/**
 * The first 32 bits of the fractional parts of the roots of the first primes, as the standard defines its constants.
 */
const rootsOfPrimes = (count: number, exponent: number) => {
  const isPrime = (value: number) => {
    for (let divisor = 2; divisor * divisor <= value; divisor += 1) if (value % divisor === 0) return false;
    return true;
  };
  const roots: number[] = [];
  for (let value = 2; roots.length < count; value += 1) {
    if (isPrime(value)) roots.push(((value ** exponent % 1) * 2 ** 32) | 0);
  }
  return roots;
};

const rotate = (word: number, bits: number) => (word >>> bits) | (word << (32 - bits));

/** The SHA-256 digest in hexadecimal. The platforms' own functions are asynchronous, and in browsers need https. */
export function sha256(text: string): string {
  const bytes = new TextEncoder().encode(text);
  const length = Math.ceil((bytes.length + 9) / 64) * 64;
  const message = new DataView(new ArrayBuffer(length));
  bytes.forEach((byte, index) => message.setUint8(index, byte));
  message.setUint8(bytes.length, 0x80);
  message.setUint32(length - 4, bytes.length * 8);

  const constants = rootsOfPrimes(64, 1 / 3);
  const digest = rootsOfPrimes(8, 1 / 2);
  const words = new Int32Array(64);
  for (let start = 0; start < length; start += 64) {
    let [a, b, c, d, e, f, g, h] = digest as [number, number, number, number, number, number, number, number];
    for (let index = 0; index < 64; index += 1) {
      if (index < 16) {
        words[index] = message.getInt32(start + index * 4);
      } else {
        const early = words[index - 15]!;
        const late = words[index - 2]!;
        words[index] =
          words[index - 16]! +
          (rotate(early, 7) ^ rotate(early, 18) ^ (early >>> 3)) +
          words[index - 7]! +
          (rotate(late, 17) ^ rotate(late, 19) ^ (late >>> 10));
      }
      const choice = (e & f) ^ (~e & g);
      const majority = (a & b) ^ (a & c) ^ (b & c);
      const first =
        h + (rotate(e, 6) ^ rotate(e, 11) ^ rotate(e, 25)) + choice + constants[index]! + words[index]!;
      const second = (rotate(a, 2) ^ rotate(a, 13) ^ rotate(a, 22)) + majority;
      [h, g, f, e, d, c, b, a] = [g, f, e, (d + first) | 0, c, b, a, (first + second) | 0];
    }
    [a, b, c, d, e, f, g, h].forEach((word, index) => {
      digest[index] = (digest[index]! + word) | 0;
    });
  }
  return digest.map((word) => (word >>> 0).toString(16).padStart(8, '0')).join('');
}
