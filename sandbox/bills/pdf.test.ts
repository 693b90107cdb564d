/*
 * Builds real PDFs and searches their bytes, read as Latin-1 so that each byte is one character.
 */
import { writePdf } from './pdf';

const read = (text: string) =>
  Buffer.from(writePdf('Bill', [{ text, x: 500, y: 10, isRight: true }])).toString('latin1');

test('A PDF carries both of its fonts, since a viewer may have none that fits', () => {
  const file = read('');
  const named = [...file.matchAll(/\/Type\/FontDescriptor\/FontName\/([\w-]+).*?\/FontFile2 (\d+) 0 R/g)];
  expect(named.map(([, name]) => name)).toEqual(['WorkSans-Regular', 'WorkSans-SemiBold']);
  expect(file.match(/\/Type\/Font\//g)).toHaveLength(2);
  // Each descriptor must point to an object that really is a stream.
  for (const [, , number] of named) expect(file).toContain(`\n${number} 0 obj<</Length `);
});

test('Typographic characters and brackets are written as the viewer reads them', () => {
  // In WinAnsi the curly apostrophe is byte 92 and the dash 96, both hexadecimal.
  expect(read('Zoë’s £5 – (paid)')).toContain('(Zo\xEB\x92s \xA35 \x96 \\(paid\\)) Tj');
});
