import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { listen } from './core/http';
import { createSandbox } from './core/sandbox';

const port = Number(process.env.PORT ?? 8080);
const host = process.env.HOST ?? '127.0.0.1';
const appFolder = join(__dirname, '..', 'dist');

listen(createSandbox(), { port, host, appFolder: existsSync(appFolder) ? appFolder : undefined }).then(
  ({ port: taken }) => console.log(`Ready: http://localhost:${taken}`),
  (error: NodeJS.ErrnoException) => {
    console.error(
      error.code === 'EADDRINUSE'
        ? `Port ${port} is taken. Choose another: PORT=${port + 1} npm start`
        : error.message,
    );
    process.exit(1);
  },
);
