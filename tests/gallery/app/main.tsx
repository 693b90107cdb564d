/*
 * Starts the gallery in a browser page. The address is read once, at load: it sets the colour mode
 * and picks either one section or the whole gallery as the root, which is then registered and run
 * under the same name.
 */
import 'expo';
import { AppRegistry } from 'react-native';
import { runInPage } from '@/core/platform/runtime/runInPage';
import { store } from '@/core/state/store';
import { darkModeAtom, DarkModeType } from '@/core/session/state/appPreferences';
import { loadFonts } from '@/design-system/fonts';
import { Gallery } from './Gallery';
import { Section } from './Section';
import { getSection } from './sections';

// `?section=Icons&mode=dark` shows one section alone, so that scripts can take pictures of it.
const address = new URLSearchParams(location.search);
const section = address.get('section');
const mode = address.get('mode');
// Set before the app runs, so that the first render has it. Without `mode` the setting stays as it
// was; a value other than `dark` turns dark mode off.
if (mode) store.set(darkModeAtom, mode === 'dark' ? DarkModeType.ON : DarkModeType.OFF);

const Content = section ? getSection(section) : null;
const Root = () =>
  Content ? (
    <Section>
      <Content />
    </Section>
  ) : (
    <Gallery />
  );

// Not awaited, so the app starts without waiting for the fonts.
void loadFonts();

AppRegistry.registerComponent('gallery', () => Root);
runInPage('gallery', document.getElementById('root')!);
