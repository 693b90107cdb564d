import { useEffect, useRef, useState } from 'react';
import type { Action } from '@/core/actions';
import { Refusal } from '@/core/graphql/isRefused';
import { store } from '@/core/state/store';
import { useAction } from '@/components/actions';
import { ConfirmAlert } from '@/components/dialogs';
import { usePromiseState } from '@/components/hooks';

/** The customer has left the bank's page. They may have approved the payment before. */
class BankPageLeft extends Error {}

/** The bank was not asked, since the customer had left before. So no money moves. */
class BankNotAsked extends Refusal {}

/** Something else has closed the bank's page, such as the app lock. */
class BankPageClosed extends Error {}

export const isClosed = (error: unknown) => error instanceof BankPageClosed;

/** Whether a payment has ended because the customer left it. They don't have to be told. */
export const isLeft = (error: unknown) => error instanceof BankPageLeft || error instanceof BankNotAsked;

/** The bank that has to approve a payment, as the payment's action sees it. */
export type Bank<Question, Answer> = {
  /** Shows the bank's page for a question, and resolves to the answer that the page reports. */
  ask: (question: Question) => Promise<Answer>;
  /**
   * Awaited before a request that can't be taken back, if the bank may not have been asked. Rejects if the customer has
   * stopped the payment. Afterwards it is too late for that.
   */
  goOn: () => Promise<void>;
};

function newAnswer<Answer>() {
  let give: (answer: Answer) => void = () => {};
  let fail: (error: unknown) => void = () => {};
  const promise = new Promise<Answer>((resolve, reject) => {
    give = resolve;
    fail = reject;
  });
  // The payment may end without asking the bank.
  promise.catch(() => {});
  return { promise, give, fail };
}

const askToStop = () =>
  ConfirmAlert(
    'Stop this payment?',
    'If you have already approved it, it may still go through.',
    'Stop',
    'Carry on',
  );

/**
 * One payment that the customer's bank may have to approve, on a page of the calling screen. The payment's action gets
 * the page as `bank`. Until it has answered, `ask` asks the customer before they leave, and rejects if they stay.
 */
export function useBankPage<Input extends object, Result, Question, Answer>(
  action: Action<Input & { bank?: Bank<Question, Answer> }, Result>,
  subject: string,
  ask: (question?: Question) => Promise<void> = askToStop,
) {
  const [question, setQuestion] = useState<Question>();
  const [answer] = useState(newAnswer<Answer>);
  const progress = useRef({
    isAsked: false,
    isAnswered: false,
    isLeft: false,
    leaving: Promise.resolve(false),
  });

  const leave = () => {
    progress.current.isLeft = true;
    answer.fail(progress.current.isAsked ? new BankPageLeft() : new BankNotAsked());
  };
  const stop = async () => {
    if (progress.current.isAnswered) throw new Error('It is too late to stop');
    const isStopped = ask(question);
    progress.current.leaving = isStopped.then(
      () => true,
      () => false,
    );
    await isStopped;
    leave();
  };
  useAction(action, subject, { leaving: stop });
  const [askAndClose] = usePromiseState((close: () => void) => stop().then(close, () => {}));

  useEffect(() => () => answer.fail(new BankPageClosed('The page of the bank was closed')), [answer]);

  return {
    /** The payment step that waits for the bank's approval. Undefined while the bank's page isn't needed. */
    question,
    run(input: Omit<Input, 'bank'>) {
      // The page can still start just after the customer has gone back.
      if (progress.current.isLeft) return;
      const bank: Bank<Question, Answer> = {
        ask(asked) {
          progress.current.isAsked = true;
          setQuestion(() => asked);
          return answer.promise;
        },
        async goOn() {
          await progress.current.leaving;
          // Rejects if the customer has left.
          await Promise.race([answer.promise, undefined]);
          progress.current.isAnswered = true;
        },
      };
      void action.run(subject, { ...input, bank } as Input & { bank: typeof bank });
    },
    /** Passes the page's answer on, unless the customer stops the payment in the question that is open. */
    answer(given: Answer) {
      progress.current.isAnswered = true;
      setQuestion(undefined);
      void progress.current.leaving.then((isStopped) => isStopped || answer.give(given));
    },
    fail: answer.fail,
    /** Closes the page. If the payment is under way, the customer has to confirm it first. */
    goBack(close: () => void) {
      if (store.get(action.stateOf(subject)).status === 'running') return void askAndClose(close);
      leave();
      return close();
    },
  };
}

export type BankPage<Question, Answer> = {
  question?: Question;
  answer: (given: Answer) => void;
  fail: (error: unknown) => void;
};
