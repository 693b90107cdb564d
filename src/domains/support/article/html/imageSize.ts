import { Image } from 'react-native';

type Size = { width: number; height: number };
const NONE = { width: 0, height: 0 };

/** Fits a picture into a width, without enlarging it. */
export function getOptimalImageSize(width: number, height: number, maxWidth?: number): Size {
  if (!maxWidth) return { width, height };
  const shownWidth = Math.min(maxWidth, width);
  return { width: shownWidth, height: width === 0 ? 0 : (shownWidth * height) / width };
}

/** Calls a function once for each list of arguments. */
export function memoize<Args extends unknown[], Result>(fn: (...args: Args) => Promise<Result>) {
  const results = new Map<string, Promise<Result>>();
  return (...args: Args) => {
    const key = JSON.stringify(args);
    const result = results.get(key) ?? fn(...args);
    results.set(key, result);
    return result;
  };
}

/** The size in which a picture is shown. 0 by 0 if the picture can't be loaded. */
export const getImageSize = memoize(
  async (uri: string, maxWidth: number, width: number, height: number): Promise<Size> => {
    if (width && height) return getOptimalImageSize(width, height, maxWidth);
    try {
      const natural = await Image.getSize(uri);
      return getOptimalImageSize(natural.width, natural.height, maxWidth);
    } catch {
      return NONE;
    }
  },
);
