const PATIENCE = 5000;

/** The outcome, unless it takes longer than a customer should be kept waiting. */
export async function inTime<T>(outcome: Promise<T>): Promise<T> {
  let timer: ReturnType<typeof setTimeout>;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No answer in time')), PATIENCE);
  });
  return Promise.race([outcome, tooLate]).finally(() => clearTimeout(timer));
}
