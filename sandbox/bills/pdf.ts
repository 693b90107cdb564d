import { encode, readFont } from './pdfFont';

type Color = readonly [red: number, green: number, blue: number];
type Text = {
  text: string;
  x: number;
  y: number;
  size?: number;
  font?: keyof typeof fonts;
  color?: Color;
  isRight?: boolean;
};
type Box = { x: number; y: number; width: number; height: number; color: Color };
export type Mark = Text | Box;

/** The size of an A4 page in points. Marks are placed from its upper left corner. */
export const PAGE = { width: 595, height: 842 };

const BLACK: Color = [0.07, 0.07, 0.07];

const fonts = { regular: readFont('WorkSans-Regular'), bold: readFont('WorkSans-SemiBold') };

function draw(mark: Mark) {
  const [red, green, blue] = mark.color ?? BLACK;
  const color = `${red} ${green} ${blue} rg`;
  if ('width' in mark) {
    const { x, y, width, height } = mark;
    return `${color} ${x} ${PAGE.height - y - height} ${width} ${height} re f`;
  }
  const { text, x, y, size = 11, font = 'regular', isRight } = mark;
  const left = isRight ? x - fonts[font].widthOf(text, size) : x;
  const escaped = encode(text).replaceAll(/[\\()]/g, String.raw`\$&`);
  return `${color} BT /${font} ${size} Tf ${left.toFixed(2)} ${PAGE.height - y} Td (${escaped}) Tj ET`;
}

/** Creates a PDF of one page. It carries its fonts, so that every viewer draws the same letters. */
export function writePdf(title: string, marks: readonly Mark[]): Uint8Array<ArrayBuffer> {
  const content = marks.map(draw).join('\n');
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    `<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${PAGE.width} ${PAGE.height}]/Contents 4 0 R` +
      '/Resources<</Font<</regular 6 0 R/bold 9 0 R>>>>>>',
    `<</Length ${content.length}>>stream\n${content}\nendstream`,
    `<</Title(${title})>>`,
    ...fonts.regular.objects(6),
    ...fonts.bold.objects(9),
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj${object}endobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  file +=
    `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}` +
    `trailer<</Size ${size}/Root 1 0 R/Info 5 0 R>>\nstartxref\n${file.length}\n%%EOF`;
  // Each character of the text is one byte of the file.
  return new Uint8Array(Buffer.from(file, 'latin1'));
}
