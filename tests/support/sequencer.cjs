const { readFileSync } = require('node:fs');
const { default: Sequencer } = require('@jest/test-sequencer');

const LONGEST = 'trials/services.test.tsx';

/** When a file's turn comes. */
function rank({ path }) {
  if (path.endsWith(LONGEST)) return 0;
  if (path.includes('/trials/')) return 2;
  return /testApp|loadWholeApp/.test(readFileSync(path, 'utf8')) ? 3 : 1;
}

/**
 * A first run compiles the whole app. One worker does so for all, while the others take what needs little of it. What
 * takes long comes next, so that nobody waits for it at the end.
 */
module.exports = class extends Sequencer {
  sort(tests) {
    const ranks = new Map(tests.map((test) => [test, rank(test)]));
    return [...super.sort(tests)].sort((a, b) => ranks.get(a) - ranks.get(b));
  }
};
