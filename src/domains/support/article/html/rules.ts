import { LINKING_PREFIXES } from '@/core/navigation';
import { buildSettings } from '@/core/buildSettings';
import type { Attributes } from './parseArticle';

/** Pages, messages, calls and the app's own links. */
export const isLink = (address = '') =>
  /^(https?|mailto|tel):/i.test(address) || LINKING_PREFIXES.some((prefix) => address.startsWith(prefix));

/** Pictures come safely, or from the supplier's own servers. */
export const isPicture = (address = '') =>
  /^https:/i.test(address) || address.startsWith(`${buildSettings.websiteUrl}/`);

export const vimeoPage = (id: string) => `${buildSettings.vimeoPlayerUrl}/video/${encodeURIComponent(id)}`;
export const youtubePlayer = (id: string) =>
  `${buildSettings.youtubeUrl}/embed/${encodeURIComponent(id)}?enablejsapi=1&playsinline=1`;
export const youtubePage = (id: string) => `${buildSettings.youtubeUrl}/watch?v=${encodeURIComponent(id)}`;

const camelCase = (name: string) =>
  name
    .split(/[-_ ]+/)
    .filter(Boolean)
    .map((word, place) => (place === 0 ? word : word.charAt(0).toUpperCase() + word.slice(1)))
    .join('');

/** What a bubblelink says about the screen that it leads to. */
export const parseDataParams = (attributes: Attributes): Record<string, string> =>
  Object.fromEntries(
    Object.entries(attributes).flatMap(([name, value]) =>
      name.startsWith('data-') ? [[camelCase(name.slice(5)), value]] : [],
    ),
  );
