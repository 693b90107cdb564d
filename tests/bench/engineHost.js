/**
 * Plays the phone inside the phones' engine, as `tests/phones/phone.ts` does in Node. The clock jumps from one timer to
 * the next, and there is no network. The program ends when the text is on the display.
 */
/* global benchKept, benchPhone, benchStart, benchText, print, quit */
globalThis.benchPhone = {
  disk: new Map(benchKept.disk.map(([id, key, entries]) => [id, { key, entries: new Map(entries) }])),
  keychain: new Map(benchKept.keychain),
};
globalThis.benchHost = (() => {
  const startTimer = setTimeout;
  const timers = new Map();
  let now = 0;
  let next = 1;
  let isRunning = false;

  const runFirst = () => {
    const [first] = [...timers].sort(([, a], [, b]) => a.at - b.at);
    isRunning = first !== undefined;
    if (!first) return;
    const [id, { at, every, run }] = first;
    now = Math.max(now, at);
    if (every) timers.set(id, { at: now + every, every, run });
    else timers.delete(id);
    run();
    startTimer(runFirst, 0);
  };
  const add = (run, ms, every) => {
    timers.set(next, { at: now + Math.max(0, ms || 0), every, run });
    if (!isRunning) startTimer(runFirst, 0);
    isRunning = true;
    next += 1;
    return next - 1;
  };
  const remove = (id) => void timers.delete(id);
  const contains = ({ viewName, props, children }) =>
    (viewName === 'RCTRawText' && props.text === benchText) || children.some(contains);

  return {
    os: 'android',
    scriptUrl: 'file:///bundle.hbc',
    now: () => now,
    uuid: () => `${Math.random()}`,
    randomBase64: (length) => btoa('x'.repeat(length)),
    record() {},
    committed() {
      if (!benchPhone.roots.get(1).some(contains)) return;
      print(`shown after ${Date.now() - benchStart}`);
      quit();
    },
    setTimeout: add,
    clearTimeout: remove,
    setInterval: (run, ms) => add(run, ms, Math.max(1, ms)),
    clearInterval: remove,
    requestAnimationFrame: (run) => add(() => run(now), 16),
    cancelAnimationFrame: remove,
    requestIdleCallback: (run) => add(() => run({ didTimeout: false, timeRemaining: () => 10 }), 1),
    cancelIdleCallback: remove,
    queueMicrotask: (run) => void Promise.resolve().then(run),
    fetch() {},
  };
})();
