/*
 * Plays the card vendor's server: it hands out the vendor's script, the one-input page that the
 * script loads into each frame, and the web fonts, and it stores posted cards. A stored card goes
 * into `vendorCards` under a fresh token. The payment resolvers later find the card by that token,
 * so the full number isn't kept.
 */
import { createHash, randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { html, json, type Call, type Service } from '../../core/service';
import { vendorCards } from '../data';

/** Pages of other origins, and pages without an origin, load these files. */
const forEverybody = { 'access-control-allow-origin': '*' };

/**
 * Returns a handler that reads the file anew at each request. An edit shows without a restart, and
 * a missing file fails only when somebody asks for it.
 */
const file = (folder: string, name: string, type: string) => () =>
  new Response(readFileSync(join(folder, name)), { headers: { ...forEverybody, 'content-type': type } });

const script = (name: string) => file(__dirname, name, 'text/javascript; charset=utf-8');

const fonts = join(__dirname, '../../../src/assets/fonts');
/**
 * The third entry names the font file, both in the style sheet's `url` and in the route that
 * serves it.
 */
const faces = [
  ['Work Sans', 400, 'WorkSans-Regular'],
  ['Work Sans', 600, 'WorkSans-SemiBold'],
  ['Aeonik', 600, 'Aeonik-Bold'],
] as const;

/**
 * The addresses are relative to the style sheet, so `WorkSans-Regular.woff2` is looked up beside
 * `work-sans.css`, where the font routes are.
 */
const fontStyles = () =>
  faces
    .map(
      ([family, weight, name]) =>
        `@font-face { font-family: '${family}'; font-weight: ${weight}; src: url(${name}.woff2) format('woff2'); }`,
    )
    .join('\n');

const field = ({ url }: Call) => {
  // Any other name, or none, gives the CVV field.
  const isNumber = url.searchParams.get('name') === 'number';
  const [name, label, length, autocomplete] = isNumber
    ? ['number', 'Card number', 19, 'cc-number']
    : ['cvv', 'CVV', 3, 'cc-csc'];
  return html(`<!doctype html>
<html lang="en"><head><meta charset="utf-8"><title>${label}</title>
<link rel="stylesheet" href="../fonts/work-sans.css">
<style>html, body, input { width: 100%; height: 100%; margin: 0; border: 0; outline: 0; box-sizing: border-box; background: none; }</style>
<style id="placeholder"></style></head>
<body><input name="${name}" aria-label="${label}" inputmode="numeric" maxlength="${length}" autocomplete="${autocomplete}">
<script src="field.js"></script></body></html>`);
};

/** Cards that the vendor refuses. All other valid numbers are accepted. */
const refusals: Partial<Record<string, { field: string; message: string }>> = {
  '4999999999999996': { field: 'number', message: "This card can't be used for payments" },
  '4888888888888887': { field: 'year', message: 'This card has expired' },
};

function addCard({ world, body }: Call) {
  const { number, month, year } = JSON.parse(body) as { number: string; month: string; year: string };
  const refusal = refusals[number];
  // A refused card gets no token and isn't stored, so no payment can refer to it.
  if (refusal) return json({ errors: [refusal] }, { headers: forEverybody });

  const token = randomUUID();
  // Only the number goes into the hash. Adding one card twice gives two tokens with the same
  // fingerprint.
  const fingerprint = createHash('sha256').update(number).digest('hex').slice(0, 24);
  const isVisa = number.startsWith('4');
  const lastFourDigits = number.slice(-4);
  // The month and year arrive as text. `Card` needs numbers, so "03" becomes 3.
  const expiry = { month: Number(month), year: Number(year) };
  vendorCards(world).set(token, {
    id: token,
    fingerprint,
    scheme: isVisa ? 'VISA' : 'MASTERCARD',
    lastFourDigits,
    ...expiry,
  });
  const card = {
    token,
    fingerprint,
    card_type: isVisa ? 'visa' : 'master',
    last_four_digits: lastFourDigits,
    ...expiry,
  };
  return json({ card }, { headers: forEverybody });
}

/** The card vendor's script, fields and stored cards, and the web fonts for all pages of the sandbox. */
export const cardVendor: Service = {
  name: 'card-vendor',
  routes: [
    { path: '/card-vendor/script.js', handle: script('script.js') },
    { path: '/card-vendor/field.js', handle: script('field.js') },
    { path: '/card-vendor/field', handle: field },
    { path: '/card-vendor/cards', method: 'POST', handle: addCard },
    {
      path: '/fonts/work-sans.css',
      handle: () => new Response(fontStyles(), { headers: { ...forEverybody, 'content-type': 'text/css' } }),
    },
    ...faces.map(([, , name]) => ({
      path: `/fonts/${name}.woff2`,
      handle: file(fonts, `${name}.woff2`, 'font/woff2'),
    })),
  ],
};
