// Loads split code on demand, and applies changes at once during development. The package's index "expo" is six times
// as large.
import 'expo/src/Expo.fx.web';
import { untilLoaded } from './untilLoaded';

// The file with the code that all later parts share (see `scripts/webBuild.ts`). It loads before the first of them. No
// `import()` fails: the rest of the app stays, and the part comes when the connection allows it.
const shared = document.querySelector<HTMLMetaElement>('meta[name="shared-code"]')?.content;
if (shared) {
  const page = globalThis as unknown as Record<string, (path: string) => Promise<void>>;
  const loader = '__loadBundleAsync';
  const load = page[loader]!;
  page[loader] = async (path) => {
    await untilLoaded(() => load(shared));
    await untilLoaded(() => load(path));
  };
}
