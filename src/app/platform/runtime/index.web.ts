// Loads code that is split off when it is needed, and shows changes at once during development.
// "expo" itself weighs six times as much.
import 'expo/src/Expo.fx.web';

// The build names the code that all later parts share (`scripts/webBuild.ts`). It comes with the first of them.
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
