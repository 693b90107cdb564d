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
  /** The wallet that it is about. Without one it can open in front of any. */
  walletId?: string;
  /** Sets apart what can be said more than once, such as a win. */
  about?: string;
};

type Prompt = Subject & { modal: CashbackSplashModals; action: () => void };

const newQueue = () => ({
  stack: [] as Prompt[],
  isModalOpen: false,
  /** The wallet that the customer is looking at. */
  walletInFront: undefined as string | undefined,
  /** What this session has asked, so that nobody is asked again on every visit. */
  asked: new Set<string>(),
});

/** One for the whole app: a single prompt is open at a time, and the newest comes next. */
export const SplashModalStack = newQueue();

// The next customer has questions of their own to answer.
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

/** Whatever it was about has been seen to while it waited. */
export function withdrawSplashModal(modal: CashbackSplashModals, walletId?: string) {
  SplashModalStack.stack = SplashModalStack.stack.filter(
    (prompt) => prompt.modal !== modal || prompt.walletId !== walletId,
  );
}

/** A prompt is on the display, whoever opened it. Returns what says that it has gone. */
export function openSplashModal(modal: CashbackSplashModals, walletId?: string) {
  // A link may have been quicker than the queue.
  withdrawSplashModal(modal, walletId);
  SplashModalStack.isModalOpen = true;
  return () => {
    SplashModalStack.isModalOpen = false;
    openNext();
  };
}

/** A wallet is in front, so that no prompt is. Returns what says that the customer has left it. */
export function showWallet(walletId: string) {
  Object.assign(SplashModalStack, { walletInFront: walletId, isModalOpen: false });
  openNext();
  return () => void (SplashModalStack.walletInFront = undefined);
}
