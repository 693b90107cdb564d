/** The `result` parameter of the links that lead back from the bank. */
export const TopUpOpenBankingResult = { Success: 'success', Fail: 'fail' } as const;

/** The deep links by which the checkout returns to the app. The amount is in pence. */
export function linksOf(walletId: string, amount: number) {
  const returnToAppUrl = `qv://cashback/wallet/${walletId}/topup/open-banking?amount=${amount}`;
  return {
    returnToAppUrl,
    successUrl: `${returnToAppUrl}&result=${TopUpOpenBankingResult.Success}`,
    failUrl: `${returnToAppUrl}&result=${TopUpOpenBankingResult.Fail}`,
  };
}

/**
 * Reads the amount from a link, in pence. Any app or website can open such a link, so the amount may be missing or
 * wrong.
 */
export const readPence = (amount: unknown) =>
  /^[1-9]\d{0,8}$/.test(String(amount)) ? Number(amount) : undefined;
