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
  /** The app switcher, a call or a question of the phone's own lies in front of the app. */
  isInterrupted: false,
  /** Minutes that passed while the app was away, without anybody having to wait for them. */
  skippedMinutes: 0,
  /** What the customer has set up to unlock the phone. Without anything, a newcomer gets straight to the app. */
  deviceLock: 'none' as 'face' | 'fingerprint' | 'pin' | 'none',
  /** The outcome of the device prompt; "ask" leaves it to whoever sits at the browser. */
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
  /** What comes of a card that the app sends to the phone's wallet. An unverified one waits there for its issuer. */
  walletAnswer: 'ask' as 'ask' | 'accepted' | 'unverified' | 'refused' | 'broken',
  /** The cards in Google Wallet, by the ids that their processor gives them. */
  googleWallet: {} as Partial<Record<string, GoogleWalletToken['tokenState']>>,
  /** The passes in Apple Wallet, on the phone or on its watch. */
  appleWallet: [] as (AppleWalletPass & { isRemote?: boolean })[],
  /** With this, Google Wallet has opened the app's second root in front of everything. */
  googleWalletLaunch: undefined as GoogleWalletLaunch | undefined,

  pushToken: newPushToken(),
  /** The id of the last push message that has reached this phone. */
  lastMessageId: '',
  /** The message whose notification started the app. */
  initialMessage: undefined as PushMessage | undefined,
  /** Notifications that came while the app was away and wait to be tapped, the newest first. */
  tray: [] as PushMessage[],

  isVibrating: false,
  vibrations: 0,
  lastHaptic: '',
  clipboard: '',
  lastDialled: '',
  /** Addresses and pages outside the app that it opened, the newest last. */
  opened: [] as string[],
  shared: [] as string[],
  ratings: 0,
});

export type PhoneState = ReturnType<typeof newPhone>;

type Events = {
  /** A link that another app hands over. */
  link: string;
  /** A push message that arrives, in front or behind … */
  message: PushMessage;
  /** … and one whose notification is tapped. */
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

  /** Calls back after each change. Returns the way out. */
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
   * A sheet in front is closed by the key, which the app doesn't hear then. Otherwise the newest handler decides first,
   * and the browser's own way back stands in for the system's.
   */
  pressBack() {
    const inFront = phone.inFront();
    if (inFront?.matches('[aria-modal]'))
      inFront.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
    else if (!backHandlers.toReversed().some((handler) => handler())) history.back();
  },

  /** What lies in front of the app's screens: a dialog of the phone's, or else the newest sheet. */
  inFront: () =>
    document.querySelector('dialog[open]') ?? [...document.querySelectorAll('[aria-modal]')].at(-1),

  /** Takes a push message as the system does: the app hears of it, and of a tap on what lies in the tray. */
  receive(message: PushMessage) {
    if (state.isAway && message.notification) phone.set({ tray: [message, ...state.tray] });
    phone.emit('message', message);
  },

  /** Brings the app back by a notification in the tray. */
  tapNotification(message: PushMessage) {
    phone.set({ isAway: false, tray: state.tray.filter((waiting) => waiting !== message) });
    phone.emit('openedMessage', message);
  },

  /** Puts the app away for a while and takes it up again. */
  leaveFor(minutes: number) {
    phone.set({ isAway: true });
    phone.set({ skippedMinutes: state.skippedMinutes + minutes });
    phone.set({ isAway: false });
  },
};
