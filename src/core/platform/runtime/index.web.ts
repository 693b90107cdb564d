// Loads split code on demand, and applies changes at once during development. The package's index "expo" is six times
// as large.
import 'expo/src/Expo.fx.web';
import { untilLoaded } from './untilLoaded';

// No `import()` fails: the rest of the app stays, and the part comes when the connection allows it.
const page = globalThis as unknown as Record<string, (files: unknown) => Promise<void>>;
const loader = '__loadBundleAsync';
const load = page[loader]!;
page[loader] = Object.assign((files: unknown) => untilLoaded(() => load(files)), load);
