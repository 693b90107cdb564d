/** A random, unguessable text. */
export const randomKey = () => crypto.getRandomValues(new Uint32Array(4)).join('-');
