import { moveMoney, statusOf } from '@/core/graphql/changes';
import { now } from '@/core/platform/clock';
import { keyValueStore } from '@/core/platform/storage';
import { atomWithPersistence } from '@/core/state/atomWithPersistence';
import { store } from '@/core/state/store';
import { tellIfOffline } from '@/components/actions';
import { choose, InfoAlert } from '@/components/dialogs';
import { formatPenceToPounds } from '@/components/formatters';
import { ukTime } from '@/components/formatters/ukTime';
import { usePromiseState } from '@/components/hooks';

/** Milliseconds until every transaction list and bank statement shows a payment. */
const TIME_TO_SHOW = 24 * 3_600_000;

type Payment = {
  /** In pence. */
  amount: number;
  time: number;
  /** The customer makes it on a page of their bank, which reports the end by a link. */
  isAtBank: boolean;
};

/** The payments whose outcome the app doesn't know. They outlive a restart and a log-out, since the money may have moved. */
export const openPaymentsAtom = atomWithPersistence<Partial<Record<string, Payment>>>(
  'unconfirmedPayments',
  {},
  keyValueStore('auth-store', { encrypted: true }),
);

type Kind = {
  /** Customers read it, such as "withdrawal". */
  name: string;
  /** The page that shows whether such a payment was made, such as "transactions", and the function that opens it. */
  proof: string;
  openProof: (account: string) => void;
};

/** One kind of payment, such as withdrawals. An account's last one is remembered until its outcome is known. */
export function definePayments({ name, proof, openProof }: Kind) {
  const keyOf = (account: string) => `${name}/${account}`;
  const remember = (account: string, payment?: Payment) =>
    store.set(openPaymentsAtom, (payments) => ({ ...payments, [keyOf(account)]: payment }));
  const find = (account: string) => {
    const payment = store.get(openPaymentsAtom)[keyOf(account)];
    return payment && now() - payment.time < TIME_TO_SHOW ? payment : undefined;
  };
  const describe = ({ amount, time }: Payment) =>
    `We don't know whether your ${name} of ${formatPenceToPounds(amount)} at ${ukTime(time).format('HH:mm')} went through.`;
  const tellUnconfirmed = (payment: Payment) =>
    void InfoAlert(
      `${name[0]!.toUpperCase()}${name.slice(1)} not confirmed`,
      `${describe(payment)} Please check your ${proof} before you try again.`,
    );

  return {
    /** The account's last payment, if nobody knows whether it was made. */
    find,
    /** Ends the question whether the last payment was made. */
    settle: (account: string) => remember(account),
    /**
     * Sends a payment. If its outcome stays unknown, the customer reads so wherever they are. For a payment at the bank,
     * `tellElsewhere` says it.
     */
    async send<Result>(account: string, amount: number, request: () => Promise<Result>, isAtBank = false) {
      const earlier = find(account);
      const payment = { amount, time: now(), isAtBank };
      remember(account, payment);
      /** Forgets the payment, unless the customer has begun another one meanwhile. */
      const settle = (left?: Payment) => find(account) === payment && remember(account, left);
      try {
        const result = await moveMoney(request);
        settle();
        return result;
      } catch (error) {
        if (statusOf(error) !== 'unconfirmed') settle(earlier);
        else if (!isAtBank) tellUnconfirmed(payment);
        throw error;
      }
    },
    /** Tells the outcome of a payment whose screen has closed. `account` is needed for payments at the bank. */
    tellElsewhere(status: string, amount: number, account = '') {
      const open = find(account);
      if (status === 'unconfirmed' && open) tellUnconfirmed(open);
      const payment = `Your ${name} of ${formatPenceToPounds(amount)}`;
      if (status === 'done') void InfoAlert(`${payment} was successful.`);
      if (status === 'refused') void InfoAlert(`${payment} didn’t go through.`);
    },
    /** Asks before another payment, as long as the last one may have been made. Resolves to whether it can be sent. */
    async askForAnother(account: string) {
      const payment = find(account);
      if (!payment) return true;
      const answer = await choose({
        title: `Another ${name}?`,
        message: `${describe(payment)} If it did, this is another one.`,
        buttons: [{ label: 'Cancel', role: 'cancel' }, { label: `See ${proof}` }, { label: 'Continue' }],
      });
      if (answer === 1) openProof(account);
      return answer === 2;
    },
  };
}

/** The button that starts a payment, unless the phone is offline or the customer fears to pay twice. */
export const usePayButton = (
  payments: Pick<ReturnType<typeof definePayments>, 'askForAnother'>,
  account: string,
  pay: () => unknown,
) =>
  usePromiseState(async () => {
    if (!(await tellIfOffline()) && (await payments.askForAnother(account))) await pay();
  });
