import { Image } from 'react-native';

type Size = { width: number; height: number };
const NONE = { width: 0, height: 0 };

/** Fits a picture into a width, without enlarging it. */
export function getOptimalImageSize(width: number, height: number, maxWidth?: number): Size {
  if (!maxWidth) return { width, height };
  const shownWidth = Math.min(maxWidth, width);
  return { width: shownWidth, height: width === 0 ? 0 : (shownWidth * height) / width };
}

/** Calls a function once for each list of arguments. A call that has failed is repeated the next time. */
export function memoize<Args extends unknown[], Result>(fn: (...args: Args) => Promise<Result>) {
  const results = new Map<string, Promise<Result>>();
  return (...args: Args) => {
    const key = JSON.stringify(args);
    const known = results.get(key);
    if (known) return known;
    const result = fn(...args);
    results.set(key, result);
    result.catch(() => results.delete(key));
    return result;
  };
}

/** With callbacks, since the browser's `Image.getSize` returns no promise. */
const getNaturalSize = (uri: string) =>
  new Promise<Size>((resolve, reject) =>
    Image.getSize(uri, (width, height) => resolve({ width, height }), reject),
  );

const findImageSize = memoize(async (uri: string, maxWidth: number, width: number, height: number) => {
  const size = width && height ? { width, height } : await getNaturalSize(uri);
  return getOptimalImageSize(size.width, size.height, maxWidth);
});

/** The size in which a picture is shown. 0 by 0 if the picture can't be loaded. */
export const getImageSize = (...args: Parameters<typeof findImageSize>): Promise<Size> =>
  findImageSize(...args).catch(() => NONE);
