/**
 * For requests that ask whether a balance shows a payment. If the API refuses to tell the balance, it hasn't refused the
 * payment, whose outcome stays unknown.
 */
export const throwUnknownBalance = (cause: unknown): never => {
  throw new Error('The balance is unknown', { cause });
};
