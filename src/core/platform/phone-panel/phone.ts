import type { PermissionStatus } from '../permissions/types';
import type { AppleWalletPass, GoogleWalletLaunch, GoogleWalletToken } from '../phone-wallets/types';
import type { PushMessage } from '../push/types';

/** Each phone has a token of its own. One that was given up never comes back, as messages may still wait for it. */
export const newPushToken = () => `phone-${Math.random().toString(36).slice(2)}`;

/**
 * The phone that the browser plays. A person at the panel, or a test, chooses how it behaves and sees what the app
 * did with it. It outlives a reload, as a phone outlives a restart of the app.
 */
const newPhone = () => ({
  os: 'android' as 'android' | 'ios',
  isOffline: false,
  isAway: false,
  /** The app switcher, a call or a system dialog is in front of the app. */
  isInterrupted: false,
  /** Minutes that the panel has skipped while the app was away. */
  skippedMinutes: 0,
  /** The phone's screen lock. With "none", new visitors get into the app without a prompt. */
  deviceLock: 'none' as 'face' | 'fingerprint' | 'pin' | 'none',
  /** The outcome of the unlock prompt. "ask" lets the person at the browser choose. */
  devicePrompt: 'ask' as 'ask' | 'accepted' | 'refused' | 'cancelled' | 'broken',
  notifications: 'denied' as PermissionStatus,
  camera: 'granted' as PermissionStatus,
  isSharingBroken: false,
  isFilePickerBroken: false,
  isDiallerMissing: false,
  isInboxMissing: false,
  isStoreMissing: false,
  torch: 'off' as 'off' | 'on' | 'broken',

  isGoogleWalletMissing: false,
  /** The phone wallet's answer when the app adds a card. An "unverified" card still needs its issuer's activation. */
  walletAnswer: 'ask' as 'ask' | 'accepted' | 'unverified' | 'refused' | 'broken',
  /** The cards in Google Wallet, by the card processor's ids. */
  googleWallet: {} as Partial<Record<string, GoogleWalletToken['tokenState']>>,
  /** The passes in Apple Wallet, on the phone or its watch. */
  appleWallet: [] as (AppleWalletPass & { isRemote?: boolean })[],
  /** Set while Google Wallet has the app's second root open. */
  googleWalletLaunch: undefined as GoogleWalletLaunch | undefined,

  pushToken: newPushToken(),
  /** The id of the last push message that has reached this phone. */
  lastMessageId: '',
  /** The message whose notification started the app. */
  initialMessage: undefined as PushMessage | undefined,
  /** Notifications that arrived in the background and wait to be tapped, the newest first. */
  tray: [] as PushMessage[],

  isVibrating: false,
  vibrations: 0,
  lastHaptic: '',
  clipboard: '',
  isCaptureForbidden: false,
  lastDialled: '',
  /** Addresses that the app has opened outside, the newest last. */
  opened: [] as string[],
  shared: [] as string[],
  ratings: 0,
  /** Reported by the account page that was opened last. */
  pageSession: undefined as PageSession | undefined,
});

/** The customers whose session an account page has found, by the way in which it got the session. */
export type PageSession = { page: string; cookie: string; header: string; storage: string };

export type PhoneState = ReturnType<typeof newPhone>;

type Events = {
  /** A link that opens the app. */
  link: string;
  /** A push message arrives, with the app in front or in the background. */
  message: PushMessage;
  /** The customer taps a notification. */
  openedMessage: PushMessage;
};

const KEY = 'phone';
const remembered = sessionStorage.getItem(KEY);
let state: PhoneState = {
  ...newPhone(),
  ...(remembered && (JSON.parse(remembered) as Partial<PhoneState>)),
};
const remember = () => sessionStorage.setItem(KEY, JSON.stringify(state));
remember();
const watchers = new Set<() => void>();
const listeners = new Map<keyof Events, Set<(detail: never) => void>>();
const backHandlers: (() => boolean)[] = [];

export const phone = {
  get state(): Readonly<PhoneState> {
    return state;
  },

  set(changes: Partial<PhoneState>) {
    state = { ...state, ...changes };
    remember();
    for (const watcher of watchers) watcher();
  },

  reset: () => phone.set(newPhone()),

  /** Calls back after each change. Returns the unsubscribe function. */
  watch(watcher: () => void) {
    watchers.add(watcher);
    return () => void watchers.delete(watcher);
  },

  on<Name extends keyof Events>(name: Name, listener: (detail: Events[Name]) => void) {
    const group = listeners.get(name) ?? new Set();
    listeners.set(name, group.add(listener));
    return () => void group.delete(listener);
  },

  emit<Name extends keyof Events>(name: Name, detail: Events[Name]) {
    for (const listener of listeners.get(name) ?? []) (listener as (detail: Events[Name]) => void)(detail);
  },

  onBackKey(handler: () => boolean) {
    backHandlers.push(handler);
    return () => void backHandlers.splice(backHandlers.indexOf(handler), 1);
  },

  /**
   * The back key closes an open sheet, and the app doesn't get the event. Otherwise the newest handler comes first.
   * If no handler takes it, the browser goes back, in place of the system.
   */
  pressBack() {
    const inFront = phone.inFront();
    if (inFront?.matches('[aria-modal]'))
      inFront.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
    else if (!backHandlers.toReversed().some((handler) => handler())) history.back();
  },

  /** The phone dialog in front of the app's screens, or else the newest sheet. */
  inFront: () =>
    document.querySelector('dialog[open]') ?? [...document.querySelectorAll('[aria-modal]')].at(-1),

  /** Receives a push message as a phone does: the app gets it, and in the background it also becomes a notification. */
  receive(message: PushMessage) {
    if (state.isAway && message.notification) phone.set({ tray: [message, ...state.tray] });
    phone.emit('message', message);
  },

  /** Taps a notification, which brings the app to the front. */
  tapNotification(message: PushMessage) {
    phone.set({ isAway: false, tray: state.tray.filter((waiting) => waiting !== message) });
    phone.emit('openedMessage', message);
  },

  /** Leaves the app for some minutes and returns. */
  leaveFor(minutes: number) {
    phone.set({ isAway: true });
    phone.set({ skippedMinutes: state.skippedMinutes + minutes });
    phone.set({ isAway: false });
  },
};
