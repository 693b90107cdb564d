/*
 * Draws the help articles' illustrations in code and turns them into PNG images. A drawing is a
 * list of shapes, each with a colour, a bounding area and a function for the distance to its edge.
 * `draw` paints them in order onto a grid of pixels, so later shapes cover earlier ones, and
 * passes the grid to `png`. `picture` chooses drawing and palette by name and mode and keeps the
 * result for later requests.
 */
import { png, type Colour } from '../core/png';

const WIDTH = 600;
/** Pixels for each unit of a drawing, since phones have sharp displays. */
const SCALE = 2;

/** `distanceTo` is how far a point is from the shape's edge. It is negative inside. */
type Shape = { colour: Colour; area: Area; distanceTo: (x: number, y: number) => number };
/**
 * Bounds the pixels that `draw` tests for a shape, so it must enclose the shape completely;
 * whatever lies outside is cut off.
 */
type Area = { left: number; top: number; right: number; bottom: number };

/**
 * A rectangle with rounded corners. By default the radius is half the shorter side, which gives a
 * bar round ends and a square the form of a circle.
 */
const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  colour: Colour,
  radius = Math.min(width, height) / 2,
): Shape => ({
  colour,
  area: { left: x, top: y, right: x + width, bottom: y + height },
  distanceTo(pointX, pointY) {
    // Measured from the centre, so that one corner stands for all four. Both values are relative
    // to the rectangle that remains when the radius is taken off each side.
    const across = Math.abs(pointX - x - width / 2) - width / 2 + radius;
    const down = Math.abs(pointY - y - height / 2) - height / 2 + radius;
    // The first term counts outside that inner rectangle, the second inside it. For a box of 100
    // by 20 with radius 10, the centre gives 0 + 0 - 10 = -10, and a point 10 units right of the
    // box gives 20 + 0 - 10 = 10.
    return Math.hypot(Math.max(across, 0), Math.max(down, 0)) + Math.min(Math.max(across, down), 0) - radius;
  },
});

const dot = (x: number, y: number, radius: number, colour: Colour) =>
  box(x - radius, y - radius, 2 * radius, 2 * radius, colour);

/** A line with round ends. */
const line = (x: number, y: number, endX: number, endY: number, width: number, colour: Colour): Shape => ({
  colour,
  area: {
    left: Math.min(x, endX) - width / 2,
    top: Math.min(y, endY) - width / 2,
    right: Math.max(x, endX) + width / 2,
    bottom: Math.max(y, endY) + width / 2,
  },
  distanceTo(pointX, pointY) {
    const [across, down] = [endX - x, endY - y];
    // How far along the line the point lies: 0 at the start, 1 at the end. The two ends must
    // differ, since a line without length would divide zero by zero.
    const share = ((pointX - x) * across + (pointY - y) * down) / (across ** 2 + down ** 2);
    // Beyond an end, that end is the nearest point, which makes the ends round. For a line from
    // (0, 0) to (10, 0) of width 8, the point (13, 4) has a share of 1.3, cut to 1, and a distance
    // of 5 - 4 = 1.
    const nearest = Math.min(1, Math.max(0, share));
    return Math.hypot(pointX - x - nearest * across, pointY - y - nearest * down) - width / 2;
  },
});

function draw(height: number, ground: Colour, shapes: readonly Shape[]) {
  // The pixels all start with the same `ground` array, so a colour must be replaced and not
  // changed in place.
  const pixels = Array.from({ length: height * SCALE }, () => Array<Colour>(WIDTH * SCALE).fill(ground));
  for (const { colour, area, distanceTo } of shapes) {
    // Shapes are in units and the grid is in pixels, hence the scale. Shapes must fit the height
    // of the picture, because a painted pixel above or below it has no row and would throw.
    for (let y = Math.floor(area.top * SCALE); y < area.bottom * SCALE; y += 1) {
      for (let x = Math.floor(area.left * SCALE); x < area.right * SCALE; x += 1) {
        // The shape covers a pixel at its edge in part, so that edges are smooth.
        const cover = Math.min(1, 0.5 - SCALE * distanceTo((x + 0.5) / SCALE, (y + 0.5) / SCALE));
        // A pixel whose centre is on the edge has a cover of 0.5; half a pixel further in it is 1,
        // and half a pixel further out it is 0.
        if (cover <= 0) continue;
        const beneath = pixels[y]![x]!;
        // Moves from the colour beneath towards the shape's by the cover: 255 beneath 85 at a
        // cover of 0.5 gives 170.
        const mix = (place: 0 | 1 | 2) => beneath[place] + (colour[place] - beneath[place]) * cover;
        pixels[y]![x] = cover === 1 ? colour : [mix(0), mix(1), mix(2)];
      }
    }
  }
  return png(WIDTH * SCALE, height * SCALE, (x, y) => pixels[y]![x]!);
}

/** The colours of the app's own illustrations. */
const palettes = {
  light: {
    ground: [245, 238, 249],
    faint: [237, 224, 242],
    paper: [255, 255, 255],
    line: [237, 224, 242],
    purple: [85, 0, 145],
    cyan: [117, 167, 253],
    pink: [244, 149, 249],
    gold: [255, 215, 111],
  },
  dark: {
    ground: [38, 1, 60],
    faint: [64, 0, 102],
    paper: [237, 224, 242],
    line: [221, 189, 231],
    purple: [152, 46, 214],
    cyan: [117, 167, 253],
    pink: [244, 149, 249],
    gold: [255, 215, 111],
  },
} satisfies Record<string, Record<string, Colour>>;

/**
 * Takes its names from the light palette. `picture` passes either palette as this type, so a
 * colour that the dark one lacks is a type error.
 */
type Palette = Record<keyof typeof palettes.light, Colour>;

// The same in both modes, like the things that they show.
const INK: Colour = [28, 1, 40];
const WHITE: Colour = [255, 255, 255];
const GREEN: Colour = [46, 204, 113];
const RED: Colour = [200, 30, 50];

/** The ends of the seven bars of a digit, as on a display. */
const BARS = [
  [10, 4, 32, 4],
  [38, 10, 38, 38],
  [38, 50, 38, 78],
  [10, 84, 32, 84],
  [4, 50, 4, 78],
  [4, 10, 4, 38],
  [10, 44, 32, 44],
] as const;
/**
 * The position is the digit, and each character is an index in `BARS`: 1 is `12`, the two bars on
 * the right.
 */
const DIGITS = ['012345', '12', '01643', '01623', '5612', '05623', '056234', '012', '0123456', '012356'];

/**
 * With bars 8 wide, a digit fills at most 42 by 88 units from `left` and `top`.
 */
const digit = (value: number, left: number, top: number, colour: Colour): Shape[] =>
  [...DIGITS[value]!].map((bar) => {
    const [x, y, endX, endY] = BARS[Number(bar)]!;
    return line(left + x, top + y, left + endX, top + endY, 8, colour);
  });

const drawings: Record<string, (palette: Palette) => Buffer> = {
  // Shows 05450 and a red 3. Each digit is 42 wide in a window of 66, so it starts 12 units after
  // the window's left side: 92 against 80.
  meter: ({ ground, faint, paper, line: window }) =>
    draw(300, ground, [
      box(50, 48, 500, 220, faint, 28),
      box(50, 38, 500, 220, paper, 28),
      ...[0, 5, 4, 5, 0].flatMap((value, place) => [
        box(80 + 73 * place, 84, 66, 128, window, 10),
        ...digit(value, 92 + 73 * place, 104, INK),
      ]),
      box(453, 84, 66, 128, RED, 10),
      box(458, 89, 56, 118, window, 6),
      ...digit(3, 465, 104, RED),
    ]),
  bill: ({ ground, faint, paper, line: text, purple, cyan, pink }) =>
    draw(360, ground, [
      box(150, 32, 300, 306, faint, 22),
      box(150, 24, 300, 306, paper, 22),
      box(176, 50, 44, 44, purple, 12),
      box(236, 54, 120, 14, purple),
      box(236, 78, 80, 10, text),
      ...[0, 1, 2, 3].flatMap((row) => [
        box(176, 124 + 32 * row, 130, 12, text),
        box(372, 124 + 32 * row, 52, 12, cyan),
      ]),
      box(176, 262, 248, 42, pink, 14),
      box(196, 277, 70, 12, purple),
      box(344, 277, 60, 12, purple),
    ]),
  // Each lamp is three dots on top of each other, so their order matters: dark rim, green light,
  // white glint.
  router: ({ ground, purple, faint }) =>
    draw(280, ground, [
      box(60, 226, 480, 12, faint),
      line(160, 130, 160, 44, 14, purple),
      line(440, 130, 440, 44, 14, purple),
      box(100, 104, 400, 122, purple, 30),
      ...[200, 300, 400].flatMap((x) => [
        dot(x, 165, 24, INK),
        dot(x, 165, 18, GREEN),
        dot(x - 6, 159, 4, WHITE),
      ]),
    ]),
  // The purple dot on the white one leaves a ring 28 - 17 = 11 units thick, as wide as the lines
  // beside it.
  card: ({ ground, faint, purple, cyan, pink, gold }) =>
    draw(360, ground, [
      box(110, 66, 380, 240, faint, 26),
      box(110, 54, 380, 240, purple, 26),
      box(142, 130, 58, 44, gold, 10),
      box(142, 236, 190, 14, cyan),
      dot(396, 110, 28, WHITE),
      dot(396, 110, 17, purple),
      line(406, 120, 420, 134, 11, pink),
      line(438, 87, 450, 133, 11, WHITE),
      line(450, 133, 462, 87, 11, WHITE),
      dot(420, 240, 24, pink),
      dot(446, 240, 24, cyan),
    ]),
};

const drawn = new Map<string, Buffer>();

/** A drawing for the app's light or dark mode. */
export function picture(name: string, mode: string): Buffer | undefined {
  const key = `${name} ${mode}`;
  const palette = mode === 'dark' ? palettes.dark : palettes.light;
  // `Object.hasOwn` keeps inherited names such as `constructor` from passing for drawings. An
  // unknown name stores nothing, so the caller gets `undefined`.
  if (!drawn.has(key) && Object.hasOwn(drawings, name)) drawn.set(key, drawings[name]!(palette));
  return drawn.get(key);
}
