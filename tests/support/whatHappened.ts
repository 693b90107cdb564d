import type { Sandbox } from '../../sandbox/core/sandbox';

let sandbox: Sandbox | undefined;

/** Sets the sandbox whose failed requests `troubles` lists. */
export const watch = (watched: Sandbox) => {
  sandbox = watched;
};

/** Whether a screen in front or a closed sheet hides the element. */
export const isHidden = (element: Element | null) =>
  element?.closest('[style*="display: none"], [style*="visibility: hidden"], [hidden]') != null;

/** The visible texts and the values of text fields, from top to bottom. */
export function display() {
  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_ELEMENT | NodeFilter.SHOW_TEXT);
  const seen: string[] = [];
  for (let node = walker.nextNode(); node; node = walker.nextNode()) {
    if (isHidden(node instanceof Element ? node : node.parentElement)) continue;
    if (node instanceof HTMLInputElement || node instanceof HTMLTextAreaElement) {
      seen.push(`[${node.getAttribute('aria-label') ?? node.placeholder}: ${node.value}]`);
    } else if (node instanceof Text && node.data.trim()) seen.push(node.data.trim());
  }
  return seen.length > 0
    ? ['', 'On the display:', ...seen.map((text) => `  ${text}`)]
    : ['', 'The display is empty.'];
}

/** The requests that have failed. */
export function troubles() {
  const failed = (sandbox?.log.list() ?? []).flatMap(({ name, status, problem }) =>
    problem || status >= 400 ? [`  ${name}: ${problem ?? status}`] : [],
  );
  return failed.length > 0 ? ['', 'Requests that failed:', ...new Set(failed)] : [];
}

export const requests = () => sandbox!.requests;

let moves: string[] = [];

/** Notes a move between screens of the present test. */
export const noteMove = (move: string) => void moves.push(move);
export const forgetMoves = () => {
  moves = [];
};

/** The last moves between screens. */
export const lastMoves = () =>
  moves.length > 0 ? ['', 'Moves between screens:', ...moves.slice(-20).map((move) => `  ${move}`)] : [];
