/**
 * Turns a failure's type into the words for the customer. A type without a title, such as UNKNOWN,
 * gets "Something went wrong" and a warning that the answer may have arrived after all.
 */
export const ErrorType = {
  UNABLE_TO_APPROVE: 'UNABLE_TO_APPROVE',
  UNABLE_TO_DECLINE: 'UNABLE_TO_DECLINE',
  UNABLE_TO_PROCESS_TRANSACTION: 'UNABLE_TO_PROCESS_TRANSACTION',
  UNKNOWN: 'UNKNOWN',
} as const;

const NEXT = "If this payment still needs your approval, you'll find it in your wallet.";

const titles: Record<string, string> = {
  UNABLE_TO_APPROVE: "We couldn't approve your payment",
  UNABLE_TO_DECLINE: "We couldn't decline this payment",
  UNABLE_TO_PROCESS_TRANSACTION: "We couldn't open this payment",
};

export const getErrorDetails = (type: string) => ({
  title: titles[type] ?? 'Something went wrong',
  description: titles[type] ? NEXT : `Your answer may have arrived. ${NEXT}`,
});
