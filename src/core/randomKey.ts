/** A text that nobody else can know or have. */
export const randomKey = () => crypto.getRandomValues(new Uint32Array(4)).join('-');
