/*
 * Sorts the passes of Apple Wallet into payment cards and others, and by activation state. The
 * checks are type guards, so code behind them can read the state and the card suffix without
 * testing for undefined.
 */
import { AppleWalletActivationState as State, type AppleWalletPass } from '@/core/platform/phone-wallets';

type PaymentCard = Required<AppleWalletPass>;

/** Whether the pass is a payment card. Tickets and vouchers are passes too. */
export const isSecureElementPass = (pass: AppleWalletPass): pass is PaymentCard =>
  Boolean(pass.passActivationState && pass.primaryAccountNumberSuffix);

export const isSecureElementPassActivated = (pass: AppleWalletPass): pass is PaymentCard =>
  isSecureElementPass(pass) && pass.passActivationState === State.ACTIVATED;

export const isSecureElementPassRequiresActivation = (pass: AppleWalletPass): pass is PaymentCard =>
  isSecureElementPass(pass) && pass.passActivationState === State.REQUIRES_ACTIVATION;

/**
 * Returns a list, since the phone and a paired watch may hold passes with the same serial number.
 * No match gives an empty list.
 */
export const findSecureElementPassesBySerialNumber = (
  passes: readonly AppleWalletPass[],
  serialNumber: string,
) => passes.filter((pass) => isSecureElementPass(pass) && pass.serialNumber === serialNumber);

type Wallets<Card> = readonly { cards?: readonly Card[] | null }[] | null | undefined;

export const flattenCards = <Card>(wallets: Wallets<Card>): Card[] =>
  (wallets ?? []).flatMap(({ cards }) => cards ?? []);
