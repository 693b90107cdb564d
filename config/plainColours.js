/**
 * Reads the colours that the app's own styles use. React Native's reader compiles twelve patterns for its first colour,
 * and is loaded for any other notation.
 */
const NAMED = { black: 0x000000ff, white: 0xffffffff, transparent: 0 };

module.exports = function normalizeColor(colour) {
  if (typeof colour === 'string') {
    if (/^#[\da-f]{6}$/i.test(colour)) return parseInt(colour.slice(1), 16) * 256 + 255;
    if (Object.hasOwn(NAMED, colour)) return NAMED[colour];
  }
  return require('@react-native/normalize-colors')(colour);
};
