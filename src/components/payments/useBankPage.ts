import { useEffect, useRef, useState } from 'react';
import { refused, unsent } from '@/core/graphql/changes';
import { useAction, type Action } from '@/components/actions';
import { ConfirmAlert } from '@/components/dialogs';
import { usePromiseState } from '@/components/hooks';

/** The page on which the customer's bank approves a payment, as the payment's action sees it. */
export type Bank<Question, Answer> = {
  /** Shows the page for a question, and resolves to its answer. */
  ask: (question: Question) => Promise<Answer>;
  /**
   * Awaited before something is sent that can't be taken back, if the bank may not have been asked. Doesn't resolve if
   * the customer has left. Afterwards it is too late for that.
   */
  goOn: () => Promise<void>;
};

export type BankPage<Question, Answer> = {
  /** The question to the bank, such as the address of its page. Undefined while the page isn't needed. */
  question?: Question;
  answer: (given: Answer) => void;
  fail: (error: unknown) => void;
};

const STOP_PAYMENT: Parameters<typeof ConfirmAlert> = [
  'Stop this payment?',
  'If you have already approved it, it may still go through.',
  'Stop',
  'Carry on',
];

/**
 * The bank's page of a payment. The action that pays gets it as `bank`. The customer is asked before they leave. Then
 * nothing more is sent, unless the bank has already answered.
 */
export function useBankPage<Input extends object, Result, Question, Answer>(
  action: Action<Input & { bank: Bank<Question, Answer> }, Result>,
  subject: string,
  stopTexts = STOP_PAYMENT,
) {
  const [question, setQuestion] = useState<Question>();
  const step = useRef<'opening' | 'asking' | 'answered' | 'left'>('opening');
  const [page] = useState(() => {
    let answer: (given: Answer) => void = () => {};
    let fail: (error: unknown) => void = () => {};
    const answered = new Promise<Answer>((resolve, reject) => {
      answer = resolve;
      fail = reject;
    });
    // The page may fail before the bank is asked.
    answered.catch(() => {});
    return { answered, answer, fail };
  });
  /** Resolves when the customer has decided whether to leave. */
  const decision = useRef<Promise<void>>(undefined);
  const goOn = async () => {
    // The question stays open for ever if the page closes beneath it.
    await Promise.race([decision.current, page.answered]);
    if (step.current === 'left') await page.answered;
    step.current = 'answered';
  };

  const refuseToStop = () => {
    if (step.current === 'answered') throw new Error('It is too late to stop');
  };
  const stop = async () => {
    refuseToStop();
    if (isRunning) {
      const answer = ConfirmAlert(...stopTexts);
      decision.current = answer.catch(() => {});
      await answer;
      refuseToStop();
    }
    if (step.current === 'asking') action.abandon(subject);
    else page.fail(unsent());
    step.current = 'left';
  };
  const { isRunning } = useAction(action, subject, { leaving: stop });
  const [goBack] = usePromiseState((close: () => void) => stop().then(close, () => {}));

  useEffect(
    () => () => {
      // Something else has closed the page, such as the app lock.
      if (step.current === 'asking') page.fail(new Error('The page of the bank was closed'));
      if (step.current === 'opening') page.fail(refused('The page closed before the bank was asked'));
      step.current = 'left';
    },
    [page],
  );

  return {
    question,
    /** Passes on an answer that ends the payment. It is too late to stop. */
    end(given: Answer) {
      setQuestion(undefined);
      step.current = 'answered';
      page.answer(given);
    },
    /** Passes on an answer that another request follows. The customer can still stop that. */
    answer(given: Answer) {
      setQuestion(undefined);
      goOn().then(
        () => page.answer(given),
        () => {},
      );
    },
    fail(error: unknown) {
      if (step.current === 'left') return;
      setQuestion(undefined);
      step.current = 'answered';
      page.fail(error);
    },
    run(input: Omit<Input, 'bank'>) {
      // The page can still start just after the customer has gone back.
      if (step.current === 'left') return;
      const ask = (asked: Question) => {
        if (step.current === 'opening') step.current = 'asking';
        setQuestion(() => asked);
        return page.answered;
      };
      void action.run(subject, { ...input, bank: { ask, goOn } } as unknown as Input & {
        bank: Bank<Question, Answer>;
      });
    },
    /** Closes the page. If the payment is under way, the customer has to confirm it first. */
    goBack: (close: () => void) => void goBack(close),
  };
}
