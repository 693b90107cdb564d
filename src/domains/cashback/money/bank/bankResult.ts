/** How a payment by bank ended, as the links back into the app say it. */
export const TopUpOpenBankingResult = { Success: 'success', Fail: 'fail' } as const;

/** Where the checkout may lead back to. The amount is whole pence. */
export function linksOf(walletId: string, amount: number) {
  const returnToAppUrl = `qv://cashback/wallet/${walletId}/topup/open-banking?amount=${amount}`;
  return {
    returnToAppUrl,
    successUrl: `${returnToAppUrl}&result=${TopUpOpenBankingResult.Success}`,
    failUrl: `${returnToAppUrl}&result=${TopUpOpenBankingResult.Fail}`,
  };
}

/** The pence that a link names, if it names any. Anybody can write a link. */
export const readPence = (amount: unknown) =>
  /^[1-9]\d{0,8}$/.test(String(amount)) ? Number(amount) : undefined;
