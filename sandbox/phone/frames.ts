import { escapeHtml, html } from '../core/service';

// A frame in a browser stands in for the phone's web view. What a frame can't do by itself, the server does for it:
// these two stand around every answer.

const isForFrame = (request: Request) => request.headers.get('sec-fetch-dest') === 'iframe';

/** A page can give its frame no headers. They come in a cookie, and the servers see them as if they had been sent. */
const HEADERS_COOKIE = /(?:^|; )web-view-headers=([^;]*)/;

export function fromFrame(request: Request): Request {
  const [, text] = (isForFrame(request) && HEADERS_COOKIE.exec(request.headers.get('cookie') ?? '')) || [];
  if (!text) return request;
  const headers = new Headers(request.headers);
  for (const [name, value] of Object.entries(
    JSON.parse(decodeURIComponent(text)) as Record<string, string>,
  )) {
    headers.set(name, value);
  }
  return new Request(request, { headers });
}

const pageScript = (attribute: 'status' | 'address', value: string | number) =>
  `<script src="/phone/page.js" data-${attribute}="${escapeHtml(String(value))}"></script>`;

/** Lets a page talk to the app around it, and tells the app of an address that a browser wouldn't load. */
export async function toFrame(request: Request, answer?: Response): Promise<Response | undefined> {
  if (!isForFrame(request)) return answer;
  // The app isn't a page for its own frames.
  const response = answer ?? new Response('Not found', { status: 404 });
  const target = response.headers.get('location');
  if (target && !/^https?:$/.test(new URL(target, request.url).protocol)) {
    return html(pageScript('address', target));
  }
  const isPage = response.headers.get('content-type')?.startsWith('text/html');
  // An error in another form is made a page, so that its status is heard of.
  if (target || (!isPage && response.status < 400)) return response;
  const body = await response.text();
  const script = pageScript('status', response.status);
  const markup = isPage
    ? body.replace(/^(\s*<!doctype[^>]*>)?/i, (start) => start + script)
    : `${script}<pre>${escapeHtml(body)}</pre>`;
  const headers = new Headers(response.headers);
  headers.set('content-type', 'text/html; charset=utf-8');
  headers.delete('content-length');
  return new Response(markup, { status: response.status, headers });
}
