import { spawn } from 'node:child_process';
import { join } from 'node:path';

/**
 * Development: the open page shows changes to the app at once, and a change to the sandbox restarts the sandbox. The
 * sandbox forwards other requests to the development server, so that both have one address.
 */
const port = Number(process.env.PORT ?? 8080);
const developmentPort = port + 1;

const children: ReturnType<typeof spawn>[] = [];
const stop = () => {
  for (const child of children) child.kill();
  process.exit();
};

function keepRunning(tool: string, args: string[], env: Record<string, string>) {
  const child = spawn(join(__dirname, '../node_modules/.bin', tool), args, {
    stdio: ['ignore', 'inherit', 'inherit'],
    env: { ...process.env, ...env },
  });
  children.push(child.once('exit', stop));
}

async function untilAnswers(address: string) {
  while (!(await fetch(address).catch(() => undefined))) {
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
}

async function main() {
  process.once('SIGINT', stop).once('SIGTERM', stop);
  keepRunning('expo', ['start', '--port', `${developmentPort}`], {
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_NO_TYPESCRIPT_SETUP: '1',
  });
  await untilAnswers(`http://localhost:${developmentPort}/status`);
  keepRunning('tsx', ['watch', '--clear-screen=false', join(__dirname, '../sandbox/main.ts')], {
    APP_SERVER: `${developmentPort}`,
  });
}

void main();
