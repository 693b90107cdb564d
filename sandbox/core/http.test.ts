import { get } from 'node:http';
import { listen } from './http';
import { createSandbox } from './sandbox';

test('An answer without an end is given up when the browser has gone', async () => {
  let giveUp = () => {};
  const isGivenUp = new Promise<void>((resolve) => (giveUp = resolve));
  const body = new ReadableStream({
    start: (controller) => controller.enqueue(new TextEncoder().encode('here')),
    cancel: giveUp,
  });
  const sandbox = { ...createSandbox(), handle: async () => new Response(body) };
  const { port, close } = await listen(sandbox, { port: 0 });
  get({ port, host: '127.0.0.1' }, (answer) => answer.once('data', () => answer.destroy()));
  await isGivenUp;
  await close();
});
