import { buildWeb, webFolder } from '../scripts/webBuild';
import { appFiles, appServer } from './core/app';
import { listen } from './core/http';
import { createSandbox } from './core/sandbox';

const port = Number(process.env.PORT ?? 8080);
const host = process.env.HOST ?? '127.0.0.1';
/** Port of the development server; without it the app comes from its browser build. */
const developmentPort = Number(process.env.APP_SERVER ?? 0);

async function main() {
  let isBuilt = false;
  // Listens before the long build, so that a port in use is reported at once.
  const { port: taken } = await listen(createSandbox(), {
    port,
    host,
    app: developmentPort ? appServer(developmentPort) : appFiles(webFolder, () => isBuilt),
  });
  if (!developmentPort) await buildWeb();
  isBuilt = true;
  console.log(`
  The app is at http://localhost:${taken}
  Press "Log in with password", then "Log in": the demo customer is filled in. Ctrl-C stops it.
`);
}

main().catch((error: NodeJS.ErrnoException) => {
  console.error(
    error.code === 'EADDRINUSE'
      ? `Port ${port} is taken. Choose another: PORT=${port + 1} npm start`
      : error.message,
  );
  process.exit(1);
});
