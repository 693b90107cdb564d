import { useState } from 'react';

/** An operation that takes time, with a flag that is true meanwhile. */
export function usePromiseState<Args extends unknown[], Result>(
  operation: (...args: Args) => Promise<Result>,
) {
  const [isPending, setPending] = useState(false);
  const run = async (...args: Args) => {
    setPending(true);
    try {
      return await operation(...args);
    } finally {
      setPending(false);
    }
  };
  return [run, isPending] as const;
}
