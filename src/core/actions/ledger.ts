import { now } from '@/core/platform/clock';
import { keyValueStore } from '@/core/platform/storage';
import { onRecovery } from '@/core/recovery';
import { getSession, onLogout } from '@/core/session/onLogout';
import { atomWithPersistence } from '@/core/state/atomWithPersistence';
import { store } from '@/core/state/store';

/** Milliseconds until balances and bank statements show every payment, so that the customer can see for themselves. */
const TIME_TO_SHOW = 24 * 3_600_000;
/** Milliseconds until the balance is loaded again. The time doubles with each try. */
const FIRST_WAIT = 5000;

type OpenPayment = {
  /** Its idempotency key. */
  id: string;
  /** By how much it changes the balance. */
  change: number;
  time: number;
  /** The server has confirmed it. Otherwise it may have failed. */
  isConfirmed: boolean;
};
type Account = {
  /** The balance before the first of the payments. It is null if it wasn't known. */
  before: number | null;
  payments: OpenPayment[];
};

/**
 * The payments that no balance has shown yet, by account. They outlive a restart and a log-out, since the money may have
 * moved.
 */
export const openPaymentsAtom = atomWithPersistence<Record<string, Account>>(
  'openPayments',
  {},
  keyValueStore('auth-store', { encrypted: true }),
);

const noPayments: Account = { before: null, payments: [] };

type Definition = {
  /** Tells this ledger's accounts from those of others. */
  name: string;
  /** The balance that the customer has seen last. */
  readBalance: (account: string) => number | undefined;
  fetchBalance: (account: string) => Promise<number | undefined>;
  /** Tells customers who don't know it yet that their last payment was made. */
  sayMade: (change: number) => void;
};

/** Whether some of the changes cancel each other out. The balance then looks the same without them. */
function canHide(changes: number[]) {
  const sums = new Set<number>();
  for (const change of changes) for (const sum of [0, ...sums]) sums.add(sum + change);
  return sums.has(0);
}

/**
 * Knows which payments a balance doesn't show yet. A balance can't tell which payment has changed it, so it confirms them
 * only if it shows all of them at once.
 */
export function defineLedger({ name, readBalance, fetchBalance, sayMade }: Definition) {
  /** Payments of this run, about which a screen tells the customer. */
  const told = new Set<string>();
  const shown = new Set<string>();
  const timers = new Map<string, ReturnType<typeof setTimeout>>();

  const read = (account: string): Account => {
    const { before, payments } = store.get(openPaymentsAtom)[`${name}/${account}`] ?? noPayments;
    const recent = payments.filter(({ time }) => now() - time < TIME_TO_SHOW);
    return { before: recent.length === payments.length ? before : null, payments: recent };
  };
  const write = (account: string, entry: Account) =>
    store.set(openPaymentsAtom, (accounts) => ({ ...accounts, [`${name}/${account}`]: entry }));

  /** Loads the balance until it shows the payments. */
  async function settle(account: string, wait = FIRST_WAIT): Promise<void> {
    clearTimeout(timers.get(account));
    timers.delete(account);
    const { before, payments } = read(account);
    if (payments.length === 0 || before === null) return;
    const accounts = store.get(openPaymentsAtom);
    const session = getSession();
    const balance = await fetchBalance(account).catch(() => undefined);
    if (session !== getSession()) return;

    const changes = payments.map(({ change }) => change);
    const after = changes.reduce((sum, change) => sum + change, before);
    // Another payment may have begun or ended meanwhile.
    if (balance !== after || canHide(changes) || accounts !== store.get(openPaymentsAtom)) {
      clearTimeout(timers.get(account));
      const look = () => void settle(account, 2 * wait);
      if (payments.some(({ isConfirmed }) => !isConfirmed)) timers.set(account, setTimeout(look, wait));
      return;
    }
    write(account, noPayments);
    for (const { id, change, isConfirmed } of payments) {
      shown.add(id);
      if (!isConfirmed && !told.has(id)) sayMade(change);
    }
  }
  onRecovery(() => [...timers.keys()].forEach((account) => void settle(account)));
  onLogout(() => {
    timers.forEach(clearTimeout);
    for (const memory of [timers, told, shown]) memory.clear();
  });

  return {
    settle,
    sayMade,
    /** Notes a payment before its request is sent. */
    begin(account: string, id: string, change: number) {
      const { before, payments } = read(account);
      const others = payments.filter((payment) => payment.id !== id);
      told.add(id);
      write(account, {
        before: payments.length === 0 ? (readBalance(account) ?? null) : before,
        payments: [...others, { id, change, time: now(), isConfirmed: false }],
      });
    },
    /** Notes that the server has confirmed a payment, or that it has failed. */
    end(account: string, id: string, isConfirmed: boolean) {
      const { before, payments } = read(account);
      const ended = (payment: OpenPayment) => (isConfirmed ? { ...payment, isConfirmed } : []);
      write(account, {
        before,
        payments: payments.flatMap((payment) => (payment.id === id ? ended(payment) : payment)),
      });
    },
    /** Whether the balance shows a payment. */
    async isShown(account: string, id: string) {
      if (read(account).payments.some((payment) => payment.id === id)) await settle(account);
      return shown.has(id);
    },
    /** The newest payment that may have failed, of those that add to the balance or of those that take from it. */
    findUnconfirmed: (account: string, sign: number) =>
      read(account).payments.findLast(({ isConfirmed, change }) => !isConfirmed && change * sign > 0),
    /** The calling screen tells the customer about this payment from now on. */
    follow: (id: string) => void told.add(id),
  };
}

export type Ledger = ReturnType<typeof defineLedger>;
