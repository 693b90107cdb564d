import { png, type Colour } from '../core/png';

/** A rectangle, or a circle where there is a radius. */
type Shape = { colour: Colour; x: number; y: number; width?: number; height?: number; radius?: number };

const draw = (height: number, ground: Colour, shapes: readonly Shape[]) =>
  png(600, height, (x, y) => {
    const shape = shapes.findLast((one) =>
      one.radius
        ? (x - one.x) ** 2 + (y - one.y) ** 2 < one.radius ** 2
        : x >= one.x && x < one.x + one.width! && y >= one.y && y < one.y + one.height!,
    );
    return shape?.colour ?? ground;
  });

const PALE: Colour = [243, 236, 250];
const WHITE: Colour = [255, 255, 255];
const PURPLE: Colour = [85, 0, 145];
const INK: Colour = [30, 10, 70];
const CYAN: Colour = [117, 167, 253];
const PINK: Colour = [241, 147, 240];
const GREEN: Colour = [44, 160, 90];
const RED: Colour = [200, 40, 60];
const GREY: Colour = [216, 210, 226];

/** The seven bars of a digit, as on a display. */
const BARS = [
  [8, 0, 34, 8],
  [42, 8, 8, 36],
  [42, 52, 8, 36],
  [8, 88, 34, 8],
  [0, 52, 8, 36],
  [0, 8, 8, 36],
  [8, 44, 34, 8],
] as const;
const DIGITS = ['012345', '12', '01643', '01623', '5612', '05623', '056234', '012', '0123456', '012356'];

const digit = (value: number, left: number, top: number, colour: Colour): Shape[] =>
  [...DIGITS[value]!].map((bar) => {
    const [x, y, width, height] = BARS[Number(bar)]!;
    return { colour, x: left + x, y: top + y, width, height };
  });

const box = (x: number, y: number, width: number, height: number, colour: Colour): Shape => ({
  x,
  y,
  width,
  height,
  colour,
});
const dot = (x: number, y: number, radius: number, colour: Colour): Shape => ({ x, y, radius, colour });

const drawings: Record<string, () => Buffer> = {
  meter: () =>
    draw(300, PALE, [
      box(60, 40, 480, 220, WHITE),
      box(86, 80, 428, 140, GREY),
      ...[0, 5, 4, 5, 0].flatMap((value, place) => digit(value, 106 + 68 * place, 102, INK)),
      ...digit(3, 452, 102, RED),
    ]),
  bill: () =>
    draw(360, PALE, [
      box(150, 30, 300, 300, WHITE),
      box(150, 30, 300, 50, PURPLE),
      ...[0, 1, 2, 3].flatMap((line) => [
        box(176, 110 + 38 * line, 130, 12, GREY),
        box(372, 110 + 38 * line, 52, 12, CYAN),
      ]),
      box(176, 272, 248, 36, PINK),
    ]),
  router: () =>
    draw(280, PALE, [
      box(90, 110, 420, 110, WHITE),
      box(120, 40, 12, 70, PURPLE),
      box(468, 40, 12, 70, PURPLE),
      dot(220, 165, 16, GREEN),
      dot(300, 165, 16, GREEN),
      dot(380, 165, 16, GREEN),
    ]),
  card: () =>
    draw(360, PALE, [
      box(110, 60, 380, 240, PURPLE),
      box(142, 130, 58, 44, [255, 205, 90]),
      box(142, 236, 190, 14, CYAN),
      dot(420, 240, 26, PINK),
      dot(446, 240, 26, CYAN),
    ]),
};

const drawn = new Map<string, Buffer>();

export function picture(name: string): Buffer | undefined {
  if (!drawn.has(name) && Object.hasOwn(drawings, name)) drawn.set(name, drawings[name]!());
  return drawn.get(name);
}
