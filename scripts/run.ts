import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { stripVTControlCharacters } from 'node:util';

const root = join(__dirname, '..');

export class Failed extends Error {}

/** Runs one of the project's tools to its end and returns what it printed. A failure carries the same text. */
export function run(tool: string, args: readonly string[], env: Record<string, string> = {}) {
  return new Promise<string>((resolve, reject) => {
    const child = spawn(join(root, 'node_modules/.bin', tool), args, {
      cwd: root,
      stdio: ['ignore', 'pipe', 'pipe'],
      // Keeps the tools from using the network, watching files and asking questions.
      env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1', ...env },
    });
    let output = '';
    child.stdout.on('data', (text) => (output += text));
    child.stderr.on('data', (text) => (output += text));
    child.once('error', reject);
    child.once('close', (code) => {
      const text = stripVTControlCharacters(output).trim();
      if (code === 0) resolve(text);
      else reject(new Failed(text || `${tool} ended with code ${code}`));
    });
  });
}
