import { createReadStream, existsSync, statSync } from 'node:fs';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { Readable } from 'node:stream';
import { Dropped, type Sandbox } from './sandbox';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.pdf': 'application/pdf',
};

const readBody = async (request: IncomingMessage) => {
  const parts: Buffer[] = [];
  for await (const part of request) parts.push(part as Buffer);
  return Buffer.concat(parts);
};

/** The app's browser build. An address that is no file is a screen of the app. */
function serveApp(appFolder: string, path: string, response: ServerResponse) {
  const file = join(appFolder, normalize(decodeURIComponent(path)));
  const isFile = file.startsWith(appFolder) && existsSync(file) && statSync(file).isFile();
  if (!isFile && extname(path)) return response.writeHead(404).end();
  const served = isFile ? file : join(appFolder, 'index.html');
  // Names of built files carry their content's hash, so a browser may keep them for good.
  const lasting = isFile && path.startsWith('/_expo/');
  response.writeHead(200, {
    'content-type': TYPES[extname(served)] ?? 'application/octet-stream',
    'cache-control': lasting ? 'public, max-age=31536000, immutable' : 'no-store',
  });
  return createReadStream(served).pipe(response);
}

export type Address = { port: number; host?: string; appFolder?: string };

export async function listen(sandbox: Sandbox, { port, host = '127.0.0.1', appFolder }: Address) {
  const server = createServer(async (incoming, outgoing) => {
    try {
      const body = await readBody(incoming);
      const headers = new Headers();
      for (const [name, value] of Object.entries(incoming.headers)) {
        if (value !== undefined) headers.set(name, Array.isArray(value) ? value.join(', ') : value);
      }
      const response = await sandbox.handle(
        new Request(`http://${incoming.headers.host ?? 'localhost'}${incoming.url}`, {
          method: incoming.method,
          headers,
          body: body.length > 0 ? body : undefined,
        }),
      );
      if (response) {
        outgoing.writeHead(response.status, Object.fromEntries(response.headers));
        if (response.body) Readable.fromWeb(response.body as never).pipe(outgoing);
        else outgoing.end();
      } else if (appFolder && incoming.method === 'GET') {
        serveApp(appFolder, incoming.url!.split('?')[0]!, outgoing);
      } else {
        outgoing.writeHead(404).end();
      }
    } catch (error) {
      if (!(error instanceof Dropped)) console.error(error);
      outgoing.destroy();
    }
  });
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
