import { buildSettings } from '@/core/buildSettings';
import { ukDay } from '../formatters';
import type { CardPageColors } from './cardPageColors';
import { CARD_PAGE_SCRIPT } from './cardPageScript';
import { CARD_PAGE_STYLE } from './cardPageStyle';

type Page = {
  /** Proves to the app that a message comes from this page, and not from a frame inside it. */
  pageKey: string;
  environmentKey: string;
  colors: CardPageColors;
  buttonLabel: string;
  showSaveCardDetails: boolean;
};

const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** Writes a value as a literal for an inline script. */
const literal = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/** The origin of the vendor's script and fields. */
export const VENDOR = new URL(buildSettings.cardScriptUrl).origin;
const FONTS = new URL(buildSettings.webFontUrl).origin;

/** The content security policy: what the page may load. The page itself may send nothing. */
const POLICY = [
  "default-src 'none'",
  `script-src 'unsafe-inline' ${VENDOR}`,
  `frame-src ${VENDOR}`,
  `style-src 'unsafe-inline' ${FONTS}`,
  `font-src ${FONTS} https:`,
  "form-action 'none'",
].join('; ');

const icon = (name: string, line: string) =>
  `<svg class="${name}" viewBox="0 0 24 24" aria-hidden="true"><path d="${line}"/></svg>`;

const circle = 'M2 12a10 10 0 1 0 20 0a10 10 0 1 0-20 0';
const marks = icon('tick', `${circle}M16 9l-5.5 5.5L8 12`) + icon('warning', `${circle}M12 8v4M12 16h.01`);

const field = (id: string, label: string, control: string, width = '') =>
  `<div class="field ${width}"><label for="${id}">${label}</label><div class="box">${control}${marks}</div><p role="alert"></p></div>`;

const vendorField = (id: string) => `<div id="${id}" class="control"></div>`;

const saveBox = `<label class="save"><input id="saveCardDetails" type="checkbox">${icon('', 'M20 6L9 17l-5-5')}Save card details</label>`;

/** The page on which a customer enters a debit card. The vendor's own frames hold the card's number and CVV. */
export function cardPage({ pageKey, environmentKey, colors, buttonLabel, showSaveCardDetails }: Page) {
  return `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="${escapeHtml(POLICY)}">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<title>Add debit card</title>
<link rel="stylesheet" href="${escapeHtml(buildSettings.webFontUrl)}">
<style>${CARD_PAGE_STYLE}</style>
</head>
<body>
<form id="form" novalidate>
${field('full_name', 'Name on card', '<input id="full_name" class="control" placeholder="Cardholder name" autocomplete="cc-name">')}
${field('spreedly-number', 'Card number', vendorField('spreedly-number'))}
${field('expiry_date', 'Expiry date', '<input id="expiry_date" class="control" type="tel" placeholder="e.g. 01/24" autocomplete="cc-exp">', 'half')}
${field('spreedly-cvv', 'CVV', vendorField('spreedly-cvv'), 'half')}
${showSaveCardDetails ? saveBox : ''}
<p id="problem" role="alert"></p>
<button id="continue">${escapeHtml(buttonLabel)}</button>
</form>
<script src="${escapeHtml(buildSettings.cardScriptUrl)}"></script>
<script>
const PAGE_KEY = ${literal(pageKey)};
const ENVIRONMENT_KEY = ${literal(environmentKey)};
const TODAY = ${literal(ukDay())};
const COLORS = ${literal(colors)};
${CARD_PAGE_SCRIPT}</script>
</body>
</html>`;
}
