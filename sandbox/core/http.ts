import { createServer, type IncomingMessage } from 'node:http';
import { isIP } from 'node:net';
import { hostname } from 'node:os';
import { pipeline, Readable } from 'node:stream';
import { gunzipSync } from 'node:zlib';
import { fromFrame, toFrame } from '../phone/frames';
import type { App } from './app';
import { Dropped, type Sandbox } from './sandbox';
import { SERVERS } from './service';

const readBody = async (request: IncomingMessage) => {
  const parts: Buffer[] = [];
  for await (const part of request) parts.push(part as Buffer);
  const body = Buffer.concat(parts);
  // The crash reporter on phones compresses its requests.
  return request.headers['content-encoding'] === 'gzip' ? gunzipSync(body) : body;
};

/**
 * Whether a request may read or change the sandbox itself. A website that is open in the same browser may not: its
 * requests name it as their origin, or have its own name as their host if that name leads to this machine.
 */
function mayControl({ headers }: IncomingMessage) {
  const { host = '', origin } = headers;
  const name = host.replace(/:\d+$/, '').replace(/^\[|\]$/g, '');
  const isOwnHost = isIP(name) > 0 || ['localhost', hostname().toLowerCase()].includes(name.toLowerCase());
  return isOwnHost && (origin === undefined || origin === `http://${host}`);
}

export type Address = { port: number; host?: string; app?: App };

export async function listen(sandbox: Sandbox, { port, host = '127.0.0.1', app }: Address) {
  const server = createServer(async (incoming, outgoing) => {
    try {
      const body = await readBody(incoming);
      const headers = new Headers();
      for (const [name, value] of Object.entries(incoming.headers)) {
        if (value !== undefined) headers.set(name, Array.isArray(value) ? value.join(', ') : value);
      }
      const request = fromFrame(
        new Request(`http://${incoming.headers.host ?? 'localhost'}${incoming.url}`, {
          method: incoming.method,
          headers,
          body: body.length > 0 ? body : undefined,
        }),
      );
      const { pathname } = new URL(request.url);
      if (pathname.startsWith('/sandbox/') && !mayControl(incoming)) {
        outgoing.writeHead(403).end('Only pages of the sandbox itself can control it.');
        return;
      }
      // All other addresses are the app's, so that each link can be one.
      const isApp = app && ![`${SERVERS}/`, '/sandbox/'].some((start) => pathname.startsWith(start));
      const response = isApp ? undefined : await toFrame(request, await sandbox.handle(request));
      if (response) {
        outgoing.writeHead(response.status, Object.fromEntries(response.headers));
        // Unlike pipe(), this cancels the response when the browser disconnects.
        if (response.body) pipeline(Readable.fromWeb(response.body as never), outgoing, () => {});
        else outgoing.end();
      } else if (app) {
        app.answer(incoming, body, outgoing);
      } else {
        outgoing.writeHead(404).end();
      }
    } catch (error) {
      if (!(error instanceof Dropped)) console.error(error);
      outgoing.destroy();
    }
  });
  if (app?.upgrade) server.on('upgrade', app.upgrade);
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, host, resolve);
  });
  const address = server.address();
  return {
    port: typeof address === 'object' && address ? address.port : port,
    close: () =>
      new Promise<void>((resolve) => {
        server.closeAllConnections();
        server.close(() => resolve());
      }),
  };
}
