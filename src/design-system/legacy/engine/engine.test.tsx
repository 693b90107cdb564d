import { render } from '@testing-library/react';
import { legacyBaseTheme, legacyDarkTheme } from '../theme/useLegacyTheme';
import { cache } from './styleCache';
import { createThemeModule, spreadStylesToProps, ThemeProvider, useTheme, withTheme } from './index';
import type { ThemeLayers } from './createTheme';
import { buildActiveTheme } from './themeContext';
import { extendLayers } from './ThemeModule';

test('later layers outrank earlier ones, member by member', () => {
  const { theme } = buildActiveTheme(extendLayers(legacyBaseTheme, legacyDarkTheme));
  expect(theme).toMatchObject({
    background: '#111111',
    foreground: '#000000',
    color: { secondary: Array(10).fill('#75a7fd'), primary: Array(10).fill('#f5f0f8') },
    typography: {
      title1: { fontFamily: 'Aeonik-Bold', fontSize: 34, lineHeight: 45, color: '#FFFFFF' },
      fontFamily: { base: 'WorkSans-Regular', serif: 'serif' },
      fontSize: { small: 12, xLarge: 27 },
    },
    components: {
      BasicTextInput: {
        styles: {
          default: {
            borderTopWidth: 2,
            borderTopLeftRadius: 16,
            borderLeftColor: '#333333',
            borderBottomColor: '#FFFFFF',
          },
          active: { borderTopColor: '#75a7fd' },
        },
      },
      Button: {
        variables: { defaultSize: 17 },
        styles: { container: { solidDisabled: { backgroundColor: '#CFCFCF', opacity: 0.5 } } },
      },
    },
  });
  expect(theme).toHaveProperty('color.normal.length', 9);
});

const Role = () => <>{String((useTheme() as { role?: string }).role)} </>;
const red = { presets: { role: 'red' } };
const followUp = { presets: [({ name }: { name?: string }) => ({ role: `${name} role` })] };

test('a provider starts from the defaults, or from the theme around it if it inherits', () => {
  const Packaged = createThemeModule(red)(followUp)();
  const screen = (outer: ThemeLayers) => (
    <ThemeProvider {...outer}>
      <>
        <Role />
        <ThemeProvider variables={{ name: 'own' }}>
          <Role />
        </ThemeProvider>
        <ThemeProvider inherit variables={{ name: 'own' }}>
          <Role />
        </ThemeProvider>
        <Packaged variables={{ name: 'ignored' }}>
          <Role />
        </Packaged>
      </>
    </ThemeProvider>
  );
  const { container, rerender } = render(screen(red));
  expect(container.textContent).toBe('red undefined red undefined role ');
  rerender(screen(followUp));
  expect(container.textContent).toBe('undefined role undefined own role undefined role ');
});

test('a theme is built again only for new layers, and its cached values are removed with it', () => {
  const seen: unknown[] = [];
  const Reader = withTheme(({ themeContext }) => {
    if (seen.at(-1) !== themeContext) seen.push(themeContext);
    cache.use(themeContext, 'key', () => 'value');
    return null;
  });
  const screen = (presets: ThemeLayers['presets']) => (
    <ThemeProvider presets={presets}>
      <Reader />
    </ThemeProvider>
  );
  const { rerender, unmount } = render(screen(red.presets));
  rerender(screen(red.presets));
  expect(seen).toHaveLength(1);
  rerender(screen([red.presets]));
  expect(seen.map((context) => cache.has(context, 'key'))).toEqual([false, true]);
  unmount();
  expect(cache.has(seen[1], 'key')).toBe(false);
});

test.each([
  [undefined, undefined, {}],
  [5, undefined, { style: 5 }],
  [5, { style: { margin: 1 } }, { style: [5, { margin: 1 }] }],
  [
    { title: { color: 'red' }, clear_button: { icon: { margin: 1 } } },
    { titleStyle: { margin: 2 } },
    { titleStyle: [{ color: 'red' }, { margin: 2 }], clearButtonIconStyle: { margin: 1 } },
  ],
])('styles %j with %j become props', (styles, inlineStyles, props) => {
  expect(spreadStylesToProps(styles, inlineStyles)).toEqual(props);
});
