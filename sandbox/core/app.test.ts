import { mkdtempSync, writeFileSync } from 'node:fs';
import { get } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { appFiles } from './app';
import { listen } from './http';
import { createSandbox } from './sandbox';

test.each(['/x/%E0%A4%A', '/bank/%E0%A4%A', '/bills'])('A request for %s returns the app', async (path) => {
  const folder = mkdtempSync(join(tmpdir(), 'app-'));
  writeFileSync(join(folder, 'index.html'), 'The app');
  const { port, close } = await listen(createSandbox(), { port: 0, app: appFiles(folder) });
  const status = await new Promise((resolve, reject) => {
    get({ port, path, host: '127.0.0.1' }, (answer) => resolve(answer.resume().statusCode)).on(
      'error',
      reject,
    );
  });
  await close();
  expect(status).toBe(200);
});
