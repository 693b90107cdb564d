import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { webFolder } from '../../scripts/webBuild';
import { journey } from './support';

journey('A developer runs npm start, opens the address and logs in', async ({ page, text, element }) => {
  // `npm start` rebuilds the app if sources have changed. A copy keeps the other journeys' build as it is.
  const folder = mkdtempSync(join(tmpdir(), 'start-'));
  cpSync(webFolder, folder, { recursive: true });
  const command = spawn('npm', ['start'], {
    env: { ...process.env, PORT: '0', APP_DIST: folder },
    stdio: ['ignore', 'pipe', 'inherit'],
    detached: true,
  });
  try {
    let said = '';
    while (!said.includes('Ctrl-C')) said += (await once(command.stdout, 'data')).join('');
    await page.goto(said.match(/http:\S+/)![0]);
    await text('Log in with password').click();
    await page.frameLocator('iframe').getByRole('button', { name: 'Log in', exact: true }).click();
    await element('navigation-tab-Home').waitFor();
  } finally {
    // Ends the whole process group: npm, its shell and the server.
    process.kill(-command.pid!);
    rmSync(folder, { recursive: true });
  }
});
