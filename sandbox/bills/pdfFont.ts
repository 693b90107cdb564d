import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { deflateSync } from 'node:zlib';

/** The characters of the bytes 128 to 159 in a PDF's WinAnsi encoding. All other bytes are those of Latin-1. */
const SPECIAL = '€\x81‚ƒ„…†‡ˆ‰Š‹Œ\x8dŽ\x8f\x90‘’“”•–—˜™š›œ\x9džŸ';

const byteOf = (character: string) => {
  const place = SPECIAL.indexOf(character);
  const code = place < 0 ? character.codePointAt(0)! : 128 + place;
  return code < 256 ? code : '?'.charCodeAt(0);
};

/** Encodes a text as the bytes of a PDF string, each as one character. */
export const encode = (text: string) =>
  Array.from(text, (character) => String.fromCharCode(byteOf(character))).join('');

const FIRST = 32;
const LAST = 255;

/** Reads one of the app's own fonts, to be carried by a PDF. */
export function readFont(name: string) {
  const file = readFileSync(join(__dirname, '../../src/assets/fonts', `${name}.ttf`));
  const table = (tag: string) => {
    const entry = file.indexOf(tag, 12, 'latin1');
    return file.subarray(file.readUInt32BE(entry + 8));
  };
  const [head, hhea, hmtx, cmap, os2] = ['head', 'hhea', 'hmtx', 'cmap', 'OS/2'].map(table) as Buffer[];
  const scaled = (units: number) => Math.round((units * 1000) / head!.readUInt16BE(18));

  // The table lists the characters in segments. Each segment has an end, a start, a shift from the character's code to
  // its glyph, and the offset of a list that gives the glyphs in place of the codes, or 0.
  const map = cmap!.subarray(cmap!.readUInt32BE(8));
  const length = map.readUInt16BE(6);
  const glyphOf = (code: number) => {
    let end = 14;
    while (map.readUInt16BE(end) < code) end += 2;
    const start = end + length + 2;
    const list = start + 2 * length;
    const first = map.readUInt16BE(start);
    if (first > code) return 0;
    const offset = map.readUInt16BE(list);
    const base = offset ? map.readUInt16BE(list + offset + 2 * (code - first)) : code;
    return (base + map.readUInt16BE(start + length)) % 65_536;
  };
  const lastWidth = hhea!.readUInt16BE(34) - 1;
  const widths = Array.from({ length: LAST - FIRST + 1 }, (_, place) => {
    const character = SPECIAL[FIRST + place - 128] ?? String.fromCharCode(FIRST + place);
    return scaled(hmtx!.readUInt16BE(4 * Math.min(glyphOf(character.charCodeAt(0)), lastWidth)));
  });

  const box = [36, 38, 40, 42].map((place) => scaled(head!.readInt16BE(place)));
  const packed = deflateSync(file).toString('latin1');
  return {
    /** The width of a text in points. */
    widthOf: (text: string, size: number) =>
      Array.from(text, (character) => widths[byteOf(character) - FIRST] ?? 0).reduce(
        (sum, width) => sum + (width * size) / 1000,
        0,
      ),
    /** The font's three objects in a PDF, from the object with the given number on. */
    objects: (number: number) => [
      `<</Type/Font/Subtype/TrueType/BaseFont/${name}/Encoding/WinAnsiEncoding` +
        `/FirstChar ${FIRST}/LastChar ${LAST}/Widths[${widths.join(' ')}]/FontDescriptor ${number + 1} 0 R>>`,
      `<</Type/FontDescriptor/FontName/${name}/Flags 32/FontBBox[${box.join(' ')}]/ItalicAngle 0/StemV 80` +
        `/Ascent ${scaled(hhea!.readInt16BE(4))}/Descent ${scaled(hhea!.readInt16BE(6))}` +
        `/CapHeight ${scaled(os2!.readInt16BE(88))}/FontFile2 ${number + 2} 0 R>>`,
      `<</Length ${packed.length}/Length1 ${file.length}/Filter/FlateDecode>>stream\n${packed}\nendstream`,
    ],
  };
}
