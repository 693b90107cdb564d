/*
 * Serves the gallery on localhost, at the port from PORT or else 8090, until a signal stops it.
 */
import { startGallery } from './server';

const port = Number(process.env.PORT ?? 8090);
startGallery(port);
console.log(`The gallery opens at http://localhost:${port}`);

// A signal alone would end Node without its exit event. Calling process.exit() fires it, and the
// server's handler then removes the build folder.
for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => process.exit());
