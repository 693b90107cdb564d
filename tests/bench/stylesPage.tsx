// Both screens show the same 200 elements. `styles.ts` builds this page and calls `measure`.
import 'expo';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { SecondGenerationProvider } from '@/design-system/second';
import { KitScreen } from './KitScreen';
import { PlainScreen } from './PlainScreen';

/** Milliseconds until the screen stands in the page, and until it is drawn again. */
function time(name: 'kit' | 'plain') {
  const container = document.body.appendChild(document.createElement('div'));
  const root = createRoot(container);
  const draw = () => {
    const start = performance.now();
    flushSync(() =>
      root.render(
        <SecondGenerationProvider>
          {name === 'kit' ? <KitScreen /> : <PlainScreen />}
        </SecondGenerationProvider>,
      ),
    );
    return performance.now() - start;
  };
  const times = { first: draw(), again: draw() };
  if (container.querySelectorAll('*').length < 200) throw new Error('The screen is missing.');
  flushSync(() => root.unmount());
  container.remove();
  return times;
}

Object.assign(window, {
  measure: (name: 'kit' | 'plain', rounds: number) => Array.from({ length: rounds }, () => time(name)),
});
