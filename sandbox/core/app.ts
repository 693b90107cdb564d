import { createReadStream, existsSync, statSync } from 'node:fs';
import { type IncomingMessage, request, type ServerResponse } from 'node:http';
import { extname, join, normalize } from 'node:path';
import type { Duplex } from 'node:stream';
import { decodePart } from './service';

/** Serves the app from the sandbox's own origin. It gets the requests that no service handles. */
export type App = {
  answer(incoming: IncomingMessage, body: Buffer, outgoing: ServerResponse): void;
  /** Takes over the connection of a web socket. */
  upgrade?(incoming: IncomingMessage, socket: Duplex): void;
};

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
  '.pdf': 'application/pdf',
};

const BUILDING = '<meta charset="utf-8"><meta http-equiv="refresh" content="2">The app is being built …';

/**
 * Serves the browser build. A path without a file is a screen of the app, and gets `index.html`. During the build, every
 * path gets a page that reloads itself.
 */
export const appFiles = (folder: string, isBuilt = () => true): App => ({
  answer(incoming, _, outgoing) {
    if (!isBuilt()) {
      outgoing.writeHead(503, { 'content-type': TYPES['.html'], 'cache-control': 'no-store' }).end(BUILDING);
      return;
    }
    const path = decodePart(incoming.url!.split('?')[0]!) ?? '';
    const file = join(folder, normalize(path));
    const isFile = file.startsWith(folder) && existsSync(file) && statSync(file).isFile();
    const served = isFile ? file : join(folder, 'index.html');
    if (incoming.method !== 'GET' || (!isFile && extname(path)) || !existsSync(served)) {
      outgoing.writeHead(404).end();
      return;
    }
    // Names of built files carry their content's hash, so a browser may keep them for good.
    const lasting = isFile && path.startsWith('/_expo/');
    outgoing.writeHead(200, {
      'content-type': TYPES[extname(served)] ?? 'application/octet-stream',
      'cache-control': lasting ? 'public, max-age=31536000, immutable' : 'no-store',
    });
    createReadStream(served).pipe(outgoing);
  },
});

/** Forwards requests to the development server, which reloads the page after each change. */
export const appServer = (port: number): App => {
  const forward = ({ url, method, headers }: IncomingMessage) =>
    request({ port, path: url, method, headers });
  return {
    answer(incoming, body, outgoing) {
      forward(incoming)
        .on('response', (response) => {
          outgoing.writeHead(response.statusCode!, response.headers);
          response.pipe(outgoing);
        })
        .on('error', () => outgoing.writeHead(502).end('The development server is not there yet.'))
        .end(body);
    },
    upgrade(incoming, socket) {
      forward(incoming)
        .on('upgrade', ({ rawHeaders }, server) => {
          const headers = rawHeaders.map((text, index) => text + (index % 2 === 0 ? ': ' : '\r\n'));
          socket.write(`HTTP/1.1 101 Switching Protocols\r\n${headers.join('')}\r\n`);
          server.on('error', () => socket.destroy()).pipe(socket);
          socket.on('error', () => server.destroy()).pipe(server);
        })
        .on('error', () => socket.destroy())
        .end();
    },
  };
};
