import { LINKING_PREFIXES } from '@/core/navigation';
import { buildSettings } from '@/core/buildSettings';
import type { Attributes } from './parseArticle';

/** Allows web pages, e-mails, calls and the app's own links. */
export const isLink = (address = '') =>
  /^(https?|mailto|tel):/i.test(address) || LINKING_PREFIXES.some((prefix) => address.startsWith(prefix));

/** Allows https addresses, and the supplier's own website. */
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

/** Reads the screen of a `bubblelink` element, and its parameters, from the `data-` attributes. */
export const parseDataParams = (attributes: Attributes): Record<string, string> =>
  Object.fromEntries(
    Object.entries(attributes).flatMap(([name, value]) =>
      name.startsWith('data-') ? [[camelCase(name.slice(5)), value]] : [],
    ),
  );
