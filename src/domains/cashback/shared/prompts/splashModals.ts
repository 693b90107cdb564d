import { onLogout } from '@/core/session/onLogout';

/** The prompts that fill the screen when a customer opens a wallet. */
export const CashbackSplashModals = {
  PushNotificationsPermissionRequest: 'PushNotificationsPermissionRequest',
  MagicModal: 'MagicModal',
  EditCardholderOnboardingModal: 'EditCardholderOnboardingModal',
  AddToAppleOnboarding: 'AddToAppleOnboarding',
  AddToAppleVerification: 'AddToAppleVerification',
  AddToGoogleOnboarding: 'AddToGoogleOnboarding',
} as const;
export type CashbackSplashModals = keyof typeof CashbackSplashModals;

type Subject = {
  /** The prompt's wallet. A prompt without one can open in front of any wallet. */
  walletId?: string;
  /** Distinguishes prompts of the same kind, such as those for two wins. */
  about?: string;
};

type Prompt = Subject & { modal: CashbackSplashModals; action: () => void };

const newQueue = () => ({
  stack: [] as Prompt[],
  isModalOpen: false,
  /** The id of the wallet that is in front. */
  walletInFront: undefined as string | undefined,
  /** The prompts that were added in this session, so that none opens again at the next visit. */
  asked: new Set<string>(),
});

/** The queue of the whole app. One prompt is open at a time, and the newest one opens next. */
export const SplashModalStack = newQueue();

// The next customer gets prompts of their own.
onLogout(() => void Object.assign(SplashModalStack, newQueue()));

function openNext() {
  const { stack, isModalOpen, walletInFront } = SplashModalStack;
  if (isModalOpen || walletInFront === undefined) return;
  const place = stack.findLastIndex(({ walletId = walletInFront }) => walletId === walletInFront);
  if (place < 0) return;
  const [next] = stack.splice(place, 1);
  SplashModalStack.isModalOpen = true;
  next!.action();
}

/** Opens a prompt as soon as no other one is open and its wallet is in front. */
export function addToSplashModalsStack(
  modal: CashbackSplashModals,
  action: () => void,
  subject: Subject = {},
) {
  const name = [modal, subject.walletId, subject.about].join('/');
  if (SplashModalStack.asked.has(name)) return;
  SplashModalStack.asked.add(name);
  SplashModalStack.stack.push({ modal, action, ...subject });
  openNext();
}

/** Removes a prompt from the queue that is no longer needed. */
export function withdrawSplashModal(modal: CashbackSplashModals, walletId?: string) {
  SplashModalStack.stack = SplashModalStack.stack.filter(
    (prompt) => prompt.modal !== modal || prompt.walletId !== walletId,
  );
}

/** Notes that a prompt is open, by the queue or by a link. Returns the function to call when it has closed. */
export function openSplashModal(modal: CashbackSplashModals, walletId?: string) {
  // A link may have opened it while it was still in the queue.
  withdrawSplashModal(modal, walletId);
  SplashModalStack.isModalOpen = true;
  return () => {
    SplashModalStack.isModalOpen = false;
    openNext();
  };
}

/**
 * Notes that a wallet is in front, which opens the next prompt. Returns the function to call when the customer leaves
 * the wallet.
 */
export function showWallet(walletId: string) {
  Object.assign(SplashModalStack, { walletInFront: walletId, isModalOpen: false });
  openNext();
  return () => void (SplashModalStack.walletInFront = undefined);
}
