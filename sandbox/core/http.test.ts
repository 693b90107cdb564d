/*
 * Starts the server on a port that the system picks and talks to it over real connections. The
 * first test drops the connection in the middle of a body and waits for the server to cancel that
 * body. The others send the same fault with different `host` and `origin` headers and check who
 * may control the sandbox. They share one sandbox and server, so each case clears the faults
 * before it counts them.
 */
import { get, request } from 'node:http';
import { listen } from './http';
import { createSandbox } from './sandbox';

test('A response without an end is cancelled when the browser disconnects', async () => {
  let giveUp = () => {};
  const isGivenUp = new Promise<void>((resolve) => (giveUp = resolve));
  const body = new ReadableStream({
    // One chunk is sent and the stream is never closed, so only a cancel can end it. If none came,
    // `isGivenUp` would stay pending and the test would time out.
    start: (controller) => controller.enqueue(new TextEncoder().encode('here')),
    cancel: giveUp,
  });
  const sandbox = { ...createSandbox(), handle: async () => new Response(body) };
  const { port, close } = await listen(sandbox, { port: 0 });
  get({ port, host: '127.0.0.1' }, (answer) => answer.once('data', () => answer.destroy()));
  await isGivenUp;
  await close();
});

describe('the sandbox’s own endpoints', () => {
  const sandbox = createSandbox();
  let server: Awaited<ReturnType<typeof listen>>;
  beforeAll(async () => void (server = await listen(sandbox, { port: 0 })));
  afterAll(() => server.close());

  const post = (headers: Record<string, string>, path = '/sandbox/faults') =>
    new Promise<number>((resolve, reject) => {
      request({ port: server.port, host: '127.0.0.1', method: 'POST', path, headers }, (answer) => {
        answer.resume();
        resolve(answer.statusCode!);
      })
        .on('error', reject)
        .end('{"operation": "GetBillList", "kind": "error"}');
    });

  test.each([
    ['the command line', { host: 'localhost:8080' }, 201],
    ['the app’s own page', { host: 'localhost:8080', origin: 'http://localhost:8080' }, 201],
    ['a page at the machine’s address', { host: '192.168.1.2:80', origin: 'http://192.168.1.2:80' }, 201],
    ['another website', { host: 'localhost:8080', origin: 'https://evil.example' }, 403],
    ['a frame without an origin', { host: 'localhost:8080', origin: 'null' }, 403],
    ['a website whose name leads here', { host: 'evil.example', origin: 'http://evil.example' }, 403],
  ])('answer %s with %j: %i', async (_, headers, status) => {
    sandbox.faults.clear();
    expect(await post(headers)).toBe(status);
    // The status alone isn't enough: a refused request must also leave no fault behind.
    expect(sandbox.faults.list()).toHaveLength(status === 201 ? 1 : 0);
  });
});
