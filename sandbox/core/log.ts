export type LogEntry = {
  service: string;
  /** The operation's name, or the path. */
  name: string;
  method: string;
  path: string;
  headers: Record<string, string>;
  body: unknown;
  status: number;
  /** The GraphQL error, or the fault that was set for this request. */
  problem?: string;
  at: string;
};

const parsed = (body: string): unknown => {
  try {
    return JSON.parse(body);
  } catch {
    return body;
  }
};

/** Crash reports have one JSON value on each line. */
const parsedLines = (body: string) => {
  const lines = body.trimEnd().split('\n').map(parsed);
  return lines.length > 1 && lines.every((line) => typeof line === 'object') ? lines : parsed(body);
};

export function createLog() {
  let entries: LogEntry[] = [];
  return {
    /** Adds a request as it arrives, to keep the order of arrival. Its status is set later. */
    open(entry: Omit<LogEntry, 'body' | 'status' | 'at'> & { body: string }) {
      const kept: LogEntry = {
        ...entry,
        body: parsedLines(entry.body),
        status: 0,
        at: new Date().toISOString(),
      };
      entries.push(kept);
      return kept;
    },
    list: () => entries,
    clear() {
      entries = [];
    },
  };
}
