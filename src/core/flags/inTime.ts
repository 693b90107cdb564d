const PATIENCE = 5000;

/** Rejects if the promise takes longer than customers should wait. */
export async function inTime<T>(outcome: Promise<T>): Promise<T> {
  let timer: ReturnType<typeof setTimeout>;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No answer in time')), PATIENCE);
  });
  return Promise.race([outcome, tooLate]).finally(() => clearTimeout(timer));
}
