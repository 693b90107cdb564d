/**
 * Defines a module when it is first required. Defining all of them at the start would add a third to the start of an
 * empty app, for modules that the first screen doesn't use. Metro's loader calls the registered function for a
 * missing module. Lines and columns stay where they are, so source maps stay right.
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
