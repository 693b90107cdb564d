const { readFileSync } = require('node:fs');
const { default: Sequencer } = require('@jest/test-sequencer');

const LONGEST = 'trials/services.test.tsx';

/** Test files with a lower rank start first. */
function rank({ path }) {
  if (path.endsWith(LONGEST)) return 0;
  if (path.includes('/trials/')) return 2;
  return /testApp|loadWholeApp/.test(readFileSync(path, 'utf8')) ? 3 : 1;
}

/**
 * The first run has to compile the whole app. The longest test file does so in one worker, while the others run files
 * that need little of the app. The other trials come next, since they take long, and the rest comes last.
 */
module.exports = class extends Sequencer {
  sort(tests) {
    const ranks = new Map(tests.map((test) => [test, rank(test)]));
    return [...super.sort(tests)].sort((a, b) => ranks.get(a) - ranks.get(b));
  }
};
