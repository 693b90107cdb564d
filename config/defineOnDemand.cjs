/**
 * Makes modules known to the runtime when they are first required, not all at once: the phone would otherwise spend
 * the time of a third of an empty app on the modules that its first screen doesn't use. `__registerSegment` is
 * metro's own way to be asked for a missing module. No line or column moves, so that source maps stay right.
 */
module.exports = function defineOnDemand(code) {
  const lines = code.split('\n');
  const first = lines.findIndex((line) => line.startsWith('__d('));
  const end = lines.findIndex((line, at) => at > first && /^__r\(\d+\);$/.test(line));
  if (first < 1 || end < 0) return code;
  const starts = lines.flatMap((line, at) =>
    at >= first && at < end && line.startsWith('__d(') ? [at] : [],
  );
  const ids = starts.map((_, at) => {
    const last = lines[(starts[at + 1] ?? end) - 1];
    return /[,}](\d+)(,(\[[\dnul,]*\]|\{[^{}]*(\{[^{}]*\})?[^{}]*\}))?\);$/.exec(last)?.[1];
  });
  if (ids.includes(undefined)) throw new Error('A module without an id');
  starts.forEach((start, at) => {
    lines[start - 1] +=
      `${at === 0 ? ';__registerSegment(0,function(id){switch(id){' : 'break;'}case ${ids[at]}:`;
  });
  lines[end - 1] += '}});';
  return lines.join('\n');
};
