/*
 * Draws shop logos from line segments alone, without a font. Letters and signs are defined as
 * points in small units, and drawLogo scales them to pixels and draws them on two layers, one for
 * the writing and one for the sign. The layers hold coverage and no colours; these are mixed for
 * each pixel when the image is written. The same name and seed give the same picture.
 */
import { png, type Colour } from '../../core/png';

type Point = readonly [number, number];
type Line = readonly Point[];

/** Points on an arc, by degrees from the right, clockwise. */
const arc = (x: number, y: number, rx: number, ry: number, from: number, to: number): Line =>
  Array.from({ length: 13 }, (_, step) => {
    // Thirteen points make twelve steps and include both ends: from -90 to 90 degrees, each step
    // is 15. If the end is smaller than the start, as in C, the arc runs anticlockwise.
    const angle = ((from + ((to - from) * step) / 12) * Math.PI) / 180;
    return [x + rx * Math.cos(angle), y + ry * Math.sin(angle)];
  });

const stem: Line = [
  [0, 0],
  [0, 1],
];
/**
 * P and R share this shape. It returns to the stem at 0.54, the height at which the leg of R
 * begins.
 */
const bowl: Line = [[0, 0], ...arc(0.32, 0.27, 0.27, 0.27, -90, 90), [0, 0.54]];

/** Each letter's width and lines, between 0 at the top and 1 at the foot. */
const letters: Record<string, [number, ...Line[]]> = {
  A: [
    0.76,
    [
      [0, 1],
      [0.38, 0],
      [0.76, 1],
    ],
    [
      [0.13, 0.66],
      [0.63, 0.66],
    ],
  ],
  B: [
    0.62,
    stem,
    [[0, 0], ...arc(0.32, 0.24, 0.24, 0.24, -90, 90), [0, 0.48]],
    [[0, 0.48], ...arc(0.36, 0.74, 0.26, 0.26, -90, 90), [0, 1]],
  ],
  C: [0.78, arc(0.46, 0.5, 0.46, 0.5, -48, -312)],
  D: [0.74, stem, [[0, 0], ...arc(0.26, 0.5, 0.48, 0.5, -90, 90), [0, 1]]],
  E: [
    0.54,
    [
      [0.54, 0],
      [0, 0],
      [0, 1],
      [0.54, 1],
    ],
    [
      [0, 0.49],
      [0.46, 0.49],
    ],
  ],
  F: [
    0.52,
    [
      [0.52, 0],
      [0, 0],
      [0, 1],
    ],
    [
      [0, 0.5],
      [0.44, 0.5],
    ],
  ],
  G: [0.86, [...arc(0.46, 0.5, 0.46, 0.5, -48, -360), [0.5, 0.5]]],
  H: [
    0.66,
    stem,
    [
      [0.66, 0],
      [0.66, 1],
    ],
    [
      [0, 0.49],
      [0.66, 0.49],
    ],
  ],
  I: [0, stem],
  J: [0.42, [[0.42, 0], ...arc(0.18, 0.74, 0.24, 0.26, 0, 150)]],
  K: [
    0.62,
    stem,
    [
      [0.6, 0],
      [0.02, 0.56],
    ],
    [
      [0.22, 0.38],
      [0.62, 1],
    ],
  ],
  L: [
    0.5,
    [
      [0, 0],
      [0, 1],
      [0.5, 1],
    ],
  ],
  M: [
    0.84,
    [
      [0, 1],
      [0, 0],
      [0.42, 0.66],
      [0.84, 0],
      [0.84, 1],
    ],
  ],
  N: [
    0.68,
    [
      [0, 1],
      [0, 0],
      [0.68, 1],
      [0.68, 0],
    ],
  ],
  O: [0.92, arc(0.46, 0.5, 0.46, 0.5, 0, 360)],
  P: [0.6, stem, bowl],
  Q: [
    0.92,
    arc(0.46, 0.5, 0.46, 0.5, 0, 360),
    [
      [0.58, 0.7],
      [0.9, 1.04],
    ],
  ],
  R: [
    0.62,
    stem,
    bowl,
    [
      [0.28, 0.54],
      [0.62, 1],
    ],
  ],
  S: [0.56, [...arc(0.28, 0.25, 0.26, 0.25, -30, -270), ...arc(0.28, 0.75, 0.28, 0.25, -90, 150)]],
  T: [
    0.66,
    [
      [0, 0],
      [0.66, 0],
    ],
    [
      [0.33, 0],
      [0.33, 1],
    ],
  ],
  U: [0.66, [[0, 0], ...arc(0.33, 0.67, 0.33, 0.33, 180, 0), [0.66, 0]]],
  V: [
    0.74,
    [
      [0, 0],
      [0.37, 1],
      [0.74, 0],
    ],
  ],
  W: [
    1.04,
    [
      [0, 0],
      [0.27, 1],
      [0.52, 0.18],
      [0.77, 1],
      [1.04, 0],
    ],
  ],
  X: [
    0.66,
    [
      [0, 0],
      [0.66, 1],
    ],
    [
      [0.66, 0],
      [0, 1],
    ],
  ],
  Y: [
    0.68,
    [
      [0, 0],
      [0.34, 0.5],
      [0.68, 0],
    ],
    [
      [0.34, 0.5],
      [0.34, 1],
    ],
  ],
  Z: [
    0.62,
    [
      [0, 0],
      [0.62, 0],
      [0, 1],
      [0.62, 1],
    ],
  ],
};

const WIDTH = 320;
const HEIGHT = 160;
const WHITE: Colour = [255, 255, 255];

const COLOURS: readonly [Colour, Colour][] = [
  [
    [24, 78, 66],
    [240, 190, 92],
  ],
  [
    [38, 50, 92],
    [240, 120, 104],
  ],
  [
    [122, 36, 58],
    [232, 176, 160],
  ],
  [
    [20, 96, 124],
    [132, 206, 190],
  ],
  [
    [70, 44, 104],
    [196, 160, 232],
  ],
  [
    [40, 40, 44],
    [226, 92, 58],
  ],
  [
    [150, 74, 22],
    [120, 150, 92],
  ],
  [
    [16, 110, 78],
    [160, 210, 110],
  ],
];

/** A layer of lines. Stores how much of each pixel they cover. */
function ink() {
  // One value per pixel, row by row, from 0 for untouched to 1 for fully covered.
  const covered = new Float32Array(WIDTH * HEIGHT);
  const stroke = ([ax, ay]: Point, [bx, by]: Point, radius: number) => {
    const [dx, dy] = [bx - ax, by - ay];
    // This is the squared length, which is what the projection onto the segment is divided by
    // below.
    const length = dx * dx + dy * dy;
    // The extra pixel leaves room for the soft edge. The loops visit only the box around the
    // segment, cut to the image, so that no index runs into a neighbouring row.
    const reach = radius + 1;
    for (
      let y = Math.max(0, Math.floor(Math.min(ay, by) - reach));
      y < Math.min(HEIGHT, Math.max(ay, by) + reach);
      y += 1
    ) {
      for (
        let x = Math.max(0, Math.floor(Math.min(ax, bx) - reach));
        x < Math.min(WIDTH, Math.max(ax, bx) + reach);
        x += 1
      ) {
        // The position of the nearest point on the segment, from 0 to 1. Clamping it gives the
        // strokes round ends, and a length of 0 skips the division and draws a dot.
        const along = length && Math.min(1, Math.max(0, ((x - ax) * dx + (y - ay) * dy) / length));
        const distance = Math.hypot(x - ax - along * dx, y - ay - along * dy);
        const place = y * WIDTH + x;
        // The edge fades over one pixel: with a radius of 3, the coverage is 1 at distance 2.5,
        // 0.5 at 3 and 0 at 3.5. Taking the maximum instead of a sum keeps joints from becoming
        // darker where segments overlap.
        covered[place] = Math.max(covered[place]!, Math.min(1, Math.max(0, radius + 0.5 - distance)));
      }
    }
  };
  return {
    covered,
    // The first point is joined to itself, so a line with a single point still appears as a dot,
    // as in the first sign.
    draw: (line: Line, radius: number) =>
      line.forEach((point, place) => stroke(line[Math.max(0, place - 1)]!, point, radius)),
  };
}

const GAP = 0.3;
/**
 * Widths are in units of the letter height. Starting at -GAP removes the gap after the last
 * letter: IT is 0 + 0.3 + 0.66 + 0.3 - 0.3 = 0.96.
 */
const widthOf = (word: string) => [...word].reduce((sum, letter) => sum + letters[letter]![0] + GAP, -GAP);

/** The signs beside shop names. Their centre is at 0. */
const signs: readonly Line[][] = [
  [arc(0, 0, 1, 1, 0, 360), [[0, 0]]],
  [arc(0, 0, 1, 1, 180, 360), arc(0, 0.5, 1, 1, 180, 360)],
  [
    [
      [-1, 0.8],
      [0, -0.9],
      [1, 0.8],
      [-1, 0.8],
    ],
  ],
  [arc(-0.5, 0, 0.7, 0.9, 0, 360), arc(0.5, 0, 0.7, 0.9, 0, 360)],
  [
    [
      [-1, 0.5],
      [-0.3, -0.5],
      [0.3, 0.5],
      [1, -0.5],
    ],
  ],
  [
    [
      [0, 1],
      [0, -0.2],
    ],
    arc(0, -0.1, 0.9, 0.8, 180, 360),
    [
      [-0.9, -0.1],
      [0.9, -0.1],
    ],
  ],
];

const mix = (from: Colour, to: Colour, share: number): Colour =>
  share === 0
    ? from
    : [
        from[0] + (to[0] - from[0]) * share,
        from[1] + (to[1] - from[1]) * share,
        from[2] + (to[2] - from[2]) * share,
      ];

/** Draws a shop's logo: its name, in some with a sign. The seed selects the colours and the sign. */
export function drawLogo(name: string, seed: number) {
  // Only A to Z have shapes, so everything else separates words and is dropped: "Bean & Co. 24"
  // becomes BEAN and CO.
  const words = name
    .toUpperCase()
    .split(/[^A-Z]+/)
    .filter(Boolean);
  // Different remainders of the seed make the choices. Seed 10 takes the third colour pair (10 % 8
  // = 2), a white ground (10 % 3 = 1) and, being even, the second sign (10 >> 3 = 1).
  const [dark, bright] = COLOURS[seed % COLOURS.length]!;
  const isFilled = seed % 3 === 0;
  const writing = ink();
  const sign = ink();

  const hasSign = seed % 2 === 0;
  // The widest sign reaches 50 + 1.2 * 24 + 5 = 83.8 pixels, so writing that starts at 92 does not
  // touch it.
  const left = hasSign ? 92 : 24;
  // The letter height in pixels is at most 40, and small enough for all rows to fit into 110
  // pixels and for the longest word to fit the width. Three words give 110 / 4.2, about 26.
  const size = Math.min(
    40,
    110 / (words.length * 1.6 - 0.6),
    ...words.map((word) => (WIDTH - left - 24) / widthOf(word)),
  );
  const rowHeight = size * 1.6;
  // Centres the rows vertically. Two rows at size 40 are 64 apart, so the top is (160 - 64 - 40) /
  // 2 = 28.
  const top = (HEIGHT - rowHeight * (words.length - 1) - size) / 2;
  for (const [row, word] of words.entries()) {
    let x = hasSign ? left : (WIDTH - widthOf(word) * size) / 2;
    for (const letter of word) {
      const [width, ...lines] = letters[letter]!;
      // The first word gets thicker strokes than those below it.
      const radius = size * (row === 0 ? 0.085 : 0.055);
      for (const line of lines) {
        writing.draw(
          line.map(([px, py]): Point => [x + px * size, top + row * rowHeight + py * size]),
          radius,
        );
      }
      x += (width + GAP) * size;
    }
  }
  if (hasSign) {
    for (const line of signs[(seed >> 3) % signs.length]!) {
      sign.draw(
        line.map(([px, py]): Point => [50 + px * 24, HEIGHT / 2 + py * 24]),
        5,
      );
    }
  }

  const ground = isFilled ? dark : WHITE;
  const text = isFilled ? WHITE : dark;
  return png(WIDTH, HEIGHT, (x, y) => {
    const place = y * WIDTH + x;
    // The writing is mixed in last, so it would cover the sign wherever both touch a pixel.
    return mix(mix(ground, bright, sign.covered[place]!), text, writing.covered[place]!);
  });
}
