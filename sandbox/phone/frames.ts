import { escapeHtml, html, SERVERS } from '../core/service';

// In a browser, an iframe plays the phone's web view. These two functions wrap each request and response, and do what
// an iframe can't.

const isForFrame = (request: Request) => request.headers.get('sec-fetch-dest') === 'iframe';

/** An iframe can't send headers of the app's, so the app puts them into this cookie. Services see normal headers. */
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
  `<script src="${SERVERS}/phone/page.js" data-${attribute}="${escapeHtml(String(value))}"></script>`;

/** Adds the script that connects a page to the app. It also reports redirects that a browser can't follow. */
export async function toFrame(request: Request, answer?: Response): Promise<Response | undefined> {
  if (!isForFrame(request)) return answer;
  // An unknown path must not load the app inside its own frame.
  const response = answer ?? new Response('Not found', { status: 404 });
  const target = response.headers.get('location');
  if (target && !/^https?:$/.test(new URL(target, request.url).protocol)) {
    return html(pageScript('address', target));
  }
  const isPage = response.headers.get('content-type')?.startsWith('text/html');
  // Any other error response becomes a page, so that the script can report its status.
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
