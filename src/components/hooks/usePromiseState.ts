import { useRef, useState } from 'react';

/**
 * Gives a function that runs an async operation, and a flag that is true meanwhile. The operation runs once at a
 * time: a second call gets the result of the first.
 */
export function usePromiseState<Args extends unknown[], Result>(
  operation: (...args: Args) => Promise<Result>,
) {
  const [isPending, setPending] = useState(false);
  const running = useRef<Promise<Result>>(undefined);
  const start = async (...args: Args) => {
    setPending(true);
    try {
      return await operation(...args);
    } finally {
      running.current = undefined;
      setPending(false);
    }
  };
  const run = (...args: Args) => (running.current ??= start(...args));
  return [run, isPending] as const;
}
