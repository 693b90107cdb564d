type Face = {
  /** The names by which styles ask for this font, each with its range of weights. */
  names: Record<string, string>;
  file: string;
  /** A system font that stands in, scaled (in percent) to take the same room. */
  standIn: { source: string; size: number; ascent: number; descent: number };
};

const arial = "local('Arial'), local('Liberation Sans'), local('Roboto')";
const arialBold = "local('Arial Bold'), local('Liberation Sans Bold'), local('Roboto Bold')";
const any = '100 900';

const getFaces = (): Face[] => [
  {
    names: { 'WorkSans-Regular': any, 'WorkSans-Light': any, 'WorkSans-Thin': any, 'Work Sans': '100 400' },
    file: require('@/assets/fonts/WorkSans-Regular.woff2'),
    standIn: { source: arial, size: 110, ascent: 84, descent: 22 },
  },
  {
    names: { 'WorkSans-Medium': any, 'Work Sans': '500' },
    file: require('@/assets/fonts/WorkSans-Medium.woff2'),
    standIn: { source: arial, size: 110, ascent: 84, descent: 22 },
  },
  {
    names: { 'WorkSans-SemiBold': any, 'Work Sans': '600 900' },
    file: require('@/assets/fonts/WorkSans-SemiBold.woff2'),
    standIn: { source: arialBold, size: 104, ascent: 89, descent: 23 },
  },
  {
    names: { 'Aeonik-Bold': any, Aeonik: any },
    file: require('@/assets/fonts/Aeonik-Bold.woff2'),
    standIn: { source: arialBold, size: 101.5, ascent: 99, descent: 29 },
  },
];

/**
 * Shows text in a system font at once, and in the app's fonts when their files have loaded, without moving a line.
 * The system font stays for characters that the files lack.
 */
export async function loadFonts() {
  const faces = getFaces();
  const style = document.createElement('style');
  style.textContent = faces
    .flatMap(({ names, standIn }) =>
      Object.entries(names).map(
        ([name, weight]) =>
          `@font-face{font-family:'${name}';font-weight:${weight};src:${standIn.source};size-adjust:${standIn.size}%;ascent-override:${standIn.ascent}%;descent-override:${standIn.descent}%;line-gap-override:0%}`,
      ),
    )
    .join('');
  document.head.append(style);

  // The code of the first screen loads before the fonts.
  if (document.readyState !== 'complete') {
    await new Promise((resolve) => window.addEventListener('load', resolve, { once: true }));
  }
  const fonts = faces.flatMap(({ names, file }) =>
    Object.entries(names).map(([name, weight]) => new FontFace(name, `url(${file})`, { weight })),
  );
  const results = await Promise.allSettled(fonts.map((font) => font.load()));
  for (const result of results) if (result.status === 'fulfilled') document.fonts.add(result.value);
}
