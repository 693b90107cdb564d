import { createServer, type IncomingMessage } from 'node:http';
import { pipeline, Readable } from 'node:stream';
import { gunzipSync } from 'node:zlib';
import { fromFrame, toFrame } from '../phone/frames';
import type { App } from './app';
import { Dropped, type Sandbox } from './sandbox';

const readBody = async (request: IncomingMessage) => {
  const parts: Buffer[] = [];
  for await (const part of request) parts.push(part as Buffer);
  const body = Buffer.concat(parts);
  // Phones pack their crash reports.
  return request.headers['content-encoding'] === 'gzip' ? gunzipSync(body) : body;
};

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
      const response = await toFrame(request, await sandbox.handle(request));
      if (response) {
        outgoing.writeHead(response.status, Object.fromEntries(response.headers));
        // Unlike pipe(), this gives up an answer whose browser has gone.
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
