/*
 * Checks how often style factories run, how colour pairs are resolved and how a nested theme
 * merges, by rendering small components and reading their text or the styles they record. Mock
 * factories count the cache misses, so each caching test makes its own hooks and starts empty. The
 * record at the end only has to compile.
 */
import { render } from '@testing-library/react';
import type { ViewStyle } from 'react-native';
import {
  DarkModeProvider,
  DynamicValue,
  makeDynamicStyles,
  makeStyles,
  ThemeProvider,
  Typography,
  useTheme,
} from './index';

type Mode = 'light' | 'dark';

/**
 * Both providers are needed: `makeDynamicStyles` picks its cache and pair members by colour mode,
 * while a factory gets its tokens from the theme.
 */
function inMode(mode: Mode, children: React.ReactNode) {
  return (
    <DarkModeProvider mode={mode}>
      <ThemeProvider variant={mode}>{children}</ThemeProvider>
    </DarkModeProvider>
  );
}

test('a factory runs once for each theme, whatever uses it and however often', () => {
  const factory = jest.fn((theme: { dark: boolean }) => ({ box: { opacity: theme.dark ? 0.5 : 1 } }));
  const hooks = [makeStyles(factory), makeDynamicStyles(factory)];
  const Box = ({ useStyles }: { useStyles: (typeof hooks)[0] }) => <i>{useStyles().box.opacity}</i>;
  const screen = (mode: Mode) =>
    inMode(
      mode,
      hooks.flatMap((useStyles, key) =>
        [1, 2, 3].map((n) => <Box key={`${key}${n}`} useStyles={useStyles} />),
      ),
    );

  const { rerender, container } = render(screen('light'));
  rerender(screen('light'));
  // Six boxes share two hooks, and each hook has its own cache, so light costs one call per hook.
  expect(factory).toHaveBeenCalledTimes(2);
  rerender(screen('dark'));
  expect(container.textContent).toBe('0.5'.repeat(6));
  // Light must still be cached after dark: two hooks times two themes stay at 4 calls.
  rerender(screen('light'));
  expect(factory).toHaveBeenCalledTimes(4);
});

test('equal props share their styles, other props get their own', () => {
  const factory = jest.fn((_theme, { gap }: { gap: number }) => ({ box: { margin: gap } }));
  const useStyles = makeStyles(factory);
  const Box = ({ gap }: { gap: number }) => <i>{useStyles({ gap }).box.margin} </i>;
  const screen = (
    <>
      <Box gap={1} />
      <Box gap={2} />
      <Box gap={1} />
    </>
  );
  const { rerender, container } = render(screen);
  rerender(screen);
  expect(container.textContent).toBe('1 2 1 ');
  // Each box passes a new props object, so the two boxes with gap 1 share an entry only because
  // props are compared key by key.
  expect(factory).toHaveBeenCalledTimes(2);
});

test('pairs on a style property are resolved, and the record with the pairs stays as it is', () => {
  const pair = DynamicValue('#ffffff', '#000000');
  const shared = {
    title: { color: pair, margin: 4 },
    moved: { transform: [{ rotate: pair }] as unknown as ViewStyle['transform'] },
  };
  // The factory returns the same record each time, so resolving in place would leave '#000000' for
  // the light render.
  const useStyles = makeDynamicStyles(() => shared);
  const seen: unknown[] = [];
  const Reader = () => {
    seen.push(useStyles());
    return null;
  };
  render(inMode('dark', <Reader />));
  render(<Reader />);
  // The second render has no provider and gets the light values. The pair in `transform` sits
  // inside an array, too deep to be resolved.
  expect(seen).toEqual([
    { title: { color: '#000000', margin: 4 }, moved: { transform: [{ rotate: pair }] } },
    { title: { color: '#ffffff', margin: 4 }, moved: { transform: [{ rotate: pair }] } },
  ]);
  expect(shared.title.color).toBe(pair);
});

test('a nested theme changes only the members that it names', () => {
  const Reader = () => {
    const { colors, input, dark } = useTheme();
    return [dark, colors.surface, colors.text, input.error.text].join(' ');
  };
  const theme = { colors: { surface: '#123456' } };
  const { container } = render(
    <ThemeProvider variant="dark" theme={theme}>
      <Reader />
    </ThemeProvider>,
  );
  // The error colour comes from the light theme, as the dark one does not override it.
  expect(container.textContent).toBe('true #123456 #ffffff #f25192');
});

/** Checked by the compiler, which also complains if an expected error is missing. */
export const mistakes = [
  // @ts-expect-error: no such property
  () => makeStyles(() => ({ box: { colour: 'red' } })),
  // @ts-expect-error: no such value
  () => makeDynamicStyles(() => ({ box: { alignItems: 'centre' } })),
  // @ts-expect-error: no such token
  () => makeStyles((theme) => ({ box: { color: theme.colors.sufrace } })),
  // @ts-expect-error: a pair needs `makeDynamicStyles`
  () => makeStyles(() => ({ box: { color: DynamicValue('red', 'blue') } })),
  // @ts-expect-error: no such variant
  () => <Typography variant="h6" />,
];
