import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { PlatformWebViewHandle } from '@/core/platform/webview';
import { randomKey } from '@/core/randomKey';
import { buildSettings } from '@/core/buildSettings';
import { refused } from '@/core/graphql/changes';
import { useIsOpen } from '@/components/hooks';
import type { BankPage } from '@/components/payments';
import type { Approval } from './cardTransaction';
import { challengePage } from './challengePage';
import { logTopUp } from './topUpLog';

/** Milliseconds in which the bank's page is drawn before it is shown. */
const CHALLENGE_DELAY = 2000;

const ACTIONS = {
  CREATE_FINGERPRINT: 'create-fingerprint',
  CHALLENGE_START: 'challenge',
  CHALLENGE_SUCCESS: 'succeeded',
  CHALLENGE_ERROR: 'error',
  CHALLENGE_COMPLETION: 'trigger-completion',
  CHALLENGE_TIMEOUT: 'finalization-timeout',
  CHALLENGE_FALLBACK: 'fallback',
} as const;

const EXPOSED_METHODS = {
  START_LIFECYCLE: 'startLifecycle',
  TRIGGER_COMPLETION: 'triggerCompletion',
} as const;

export type ThreeDSecureHost = {
  /** Starts the transaction with the browser's data, which the page has collected. */
  onStart: (browser: string) => void;
  /** The page failed before the transaction started, so nothing was charged. */
  onMissing: (error: Error) => void;
  /** Has the approval for which the page is needed, and takes the page's answer. */
  bank: BankPage<Approval, string>;
};

function parse(text: string): { key?: string; action?: string; data?: string } | null {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

/**
 * One card transaction with 3-D Secure. Handles the page's events, and covers the page while there is nothing to do on
 * it.
 */
export function useThreeDSecure2({ onStart, onMissing, bank }: ThreeDSecureHost) {
  const isOpen = useIsOpen();
  const view = useRef<PlatformWebViewHandle>(null);
  const [pageKey] = useState(randomKey);
  const [isCovered, setCovered] = useState(true);
  const [isBegun, setBegun] = useState(false);
  const progress = useRef({ loads: 0, isFallback: false, isAnswered: false });
  const drawing = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { question: approval } = bank;

  const call = (name: string, ...args: (string | undefined)[]) =>
    view.current?.injectJavaScript(
      `${name}(${args.map((value) => JSON.stringify(value)).join(', ')}); true;`,
    );
  const startLifecycle = ({ transactionToken, environmentKey }: Approval) =>
    call(EXPOSED_METHODS.START_LIFECYCLE, transactionToken, environmentKey);
  const begin = useEffectEvent(startLifecycle);
  useEffect(() => {
    if (approval) begin(approval);
  }, [approval]);

  const cover = () => {
    clearTimeout(drawing.current);
    setCovered(true);
  };

  const start = (browser: string) => {
    progress.current.loads += 1;
    setBegun(true);
    cover();
    if (progress.current.loads === 1) onStart(browser);
    // The page has loaded itself again. It must not pay again, but offer the same approval.
    else if (approval) startLifecycle(approval);
  };

  const answer = (transactionToken = '') => {
    progress.current.isAnswered = true;
    cover();
    bank.answer(transactionToken);
  };

  const complete = async () => {
    const { loads } = progress.current;
    try {
      const data = await approval?.completeFingerprint();
      if (!isOpen.current || loads !== progress.current.loads) return;
      if (data) call(EXPOSED_METHODS.TRIGGER_COMPLETION, data);
      else answer(approval?.transactionToken);
    } catch (error) {
      bank.fail(error);
    }
  };

  const missPage = () => onMissing(new Error('The 3DS page is missing'));

  const act = (action: string | undefined, data = '') => {
    switch (action) {
      case ACTIONS.CREATE_FINGERPRINT:
        return start(data);
      case ACTIONS.CHALLENGE_START:
        drawing.current = setTimeout(() => setCovered(false), CHALLENGE_DELAY);
        return undefined;
      case ACTIONS.CHALLENGE_SUCCESS:
        return answer(approval?.transactionToken);
      case ACTIONS.CHALLENGE_COMPLETION:
        cover();
        return void complete();
      case ACTIONS.CHALLENGE_FALLBACK:
        progress.current.isFallback = true;
        clearTimeout(drawing.current);
        return setCovered(false);
      case ACTIONS.CHALLENGE_ERROR:
        cover();
        if (approval) return answer(approval.transactionToken);
        return progress.current.loads ? bank.fail(refused('Payment error')) : missPage();
      case ACTIONS.CHALLENGE_TIMEOUT:
        cover();
        logTopUp('Top-up 3DS challenge timeout');
        return bank.fail(new Error('Cashback top-up 3DS challenge timeout'));
      default:
        return logTopUp('Unhandled 3DS event', { action });
    }
  };

  // Until the gateway's script has loaded, the page sends no event, not even an error.
  const giveUp = useEffectEvent(missPage);
  useEffect(() => {
    if (isBegun) return undefined;
    const timer = setTimeout(giveUp, buildSettings.requestLimit);
    return () => clearTimeout(timer);
  }, [isBegun]);
  useEffect(() => () => clearTimeout(drawing.current), []);

  return {
    view,
    // Created once: another page would start another payment.
    html: useState(() => challengePage(pageKey))[0],
    isCovered,
    hear(text: string) {
      const message = parse(text);
      // On phones, frames inside the page can post messages too, but they don't know the key. Events after the
      // answer change nothing.
      if (message?.key !== pageKey || !isOpen.current || progress.current.isAnswered) return;
      logTopUp('3DS event', { action: message.action });
      act(message.action, message.data);
    },
    /** After `fallback` the bank uses pages of its own, and ends with a redirect that holds the transaction's token. */
    follow(url: string) {
      if (!progress.current.isFallback || progress.current.isAnswered) return;
      const token = new URLSearchParams(url.split('?')[1]).get('transaction_token');
      if (token) answer(token);
    },
    /** Called when the page fails to load, or when the phone has ended it while the customer was in the bank's app. */
    lose() {
      if (isOpen.current && progress.current.loads) bank.fail(new Error('The page of the bank was lost'));
    },
  };
}
