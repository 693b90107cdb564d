// Loads split code on demand, and applies changes at once during development. The package's index "expo" is six times
// as large.
import 'expo/src/Expo.fx.web';

// The file with the code that all later parts share (see `scripts/webBuild.ts`). It loads before the first of them.
const shared = document.querySelector<HTMLMetaElement>('meta[name="shared-code"]')?.content;
if (shared) {
  const page = globalThis as unknown as Record<string, (path: string) => Promise<void>>;
  const loader = '__loadBundleAsync';
  const load = page[loader]!;
  page[loader] = async (path) => {
    await load(shared);
    await load(path);
  };
}
