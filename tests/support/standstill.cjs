const { spawnSync } = require('node:child_process');
const { relative } = require('node:path');

const LIMIT = Number(process.env.STANDSTILL_SECONDS ?? 300);

/** Ends a run in which no test has finished for a while, and names the files that were running. */
module.exports = class {
  running = new Set();
  timer = undefined;

  watch() {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => {
      const files = [...this.running].map((path) => `\n  ${relative('.', path)}`);
      console.error(`\nNo test has finished for ${LIMIT} seconds. Still running:${files.join('')}`);
      // A worker in an endless loop would go on after its parent has ended.
      spawnSync('pkill', ['-KILL', '-P', `${process.pid}`]);
      process.exit(1);
    }, LIMIT * 1000);
  }

  onTestFileStart({ path }) {
    this.running.add(path);
    this.watch();
  }
  onTestCaseResult() {
    this.watch();
  }
  onTestFileResult({ path }) {
    this.running.delete(path);
    this.watch();
  }
  onRunComplete() {
    clearTimeout(this.timer);
  }
};
