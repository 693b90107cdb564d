import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { PlatformWebViewHandle } from '@/core/platform/webview';
import { randomKey } from '@/core/randomKey';
import { buildSettings } from '@/core/buildSettings';
import { useIsOpen } from '@/components/hooks';
import { challengePage } from './challengePage';
import { PaymentError } from './PaymentError';
import { useCashbackTopUpLogging } from './useCashbackTopUpLogging';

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
  /**
   * Starts the transaction with the browser's data, which the page has collected. Resolves to nothing if the bank
   * doesn't have to be asked.
   */
  onStart: (
    browser: string,
  ) => Promise<{ transactionToken: string; environmentKey?: string } | null | undefined | void>;
  /** Called when the bank has approved. Completes the transaction on the server. */
  onSuccess: (transactionToken: string) => Promise<void>;
  /**
   * Completes the bank's fingerprint of the browser on the server. Resolves to the data with which the page goes on.
   */
  onTriggerCompletion: (transactionToken: string) => Promise<string | null | undefined>;
  onError: (error: unknown) => void;
  /** Timeout: the outcome is unknown. */
  onTimeout: () => void;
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
export function useThreeDSecure2({
  onStart,
  onSuccess,
  onTriggerCompletion,
  onError,
  onTimeout,
}: ThreeDSecureHost) {
  const log = useCashbackTopUpLogging();
  const isOpen = useIsOpen();
  const view = useRef<PlatformWebViewHandle>(null);
  const [pageKey] = useState(randomKey);
  const [isCovered, setCovered] = useState(true);
  const [isBegun, setBegun] = useState(false);
  const progress = useRef({ hasStarted: false, token: '', isFallback: false, isApproved: false });
  const drawing = useRef<ReturnType<typeof setTimeout>>(undefined);

  const call = (name: string, ...args: (string | undefined)[]) =>
    view.current?.injectJavaScript(
      `${name}(${args.map((value) => JSON.stringify(value)).join(', ')}); true;`,
    );

  const attempt = (step: () => Promise<void>) =>
    step().catch((error: unknown) => {
      if (isOpen.current) onError(error);
    });

  const start = (browser: string) =>
    attempt(async () => {
      // A page that starts again must not pay again.
      if (progress.current.hasStarted) return;
      progress.current.hasStarted = true;
      const transaction = await onStart(browser);
      if (!isOpen.current || !transaction) return;
      progress.current.token = transaction.transactionToken;
      call(EXPOSED_METHODS.START_LIFECYCLE, transaction.transactionToken, transaction.environmentKey);
    });

  const succeed = (transactionToken: string) =>
    attempt(async () => {
      if (progress.current.isApproved) return;
      progress.current.isApproved = true;
      cover();
      await onSuccess(transactionToken);
    });

  const complete = () =>
    attempt(async () => {
      const { token } = progress.current;
      const data = await onTriggerCompletion(token);
      if (!isOpen.current) return;
      if (data) call(EXPOSED_METHODS.TRIGGER_COMPLETION, data);
      else await succeed(token);
    });

  const cover = () => {
    clearTimeout(drawing.current);
    setCovered(true);
  };

  /** The page failed before the transaction started, so nothing was charged. */
  const missPage = () => onError(new Error('The 3DS page is missing'));

  const act = (action: string | undefined, data = '') => {
    switch (action) {
      case ACTIONS.CREATE_FINGERPRINT:
        setBegun(true);
        return void start(data);
      case ACTIONS.CHALLENGE_START:
        drawing.current = setTimeout(() => setCovered(false), CHALLENGE_DELAY);
        return undefined;
      case ACTIONS.CHALLENGE_SUCCESS:
        return void succeed(progress.current.token);
      case ACTIONS.CHALLENGE_COMPLETION:
        cover();
        return void complete();
      case ACTIONS.CHALLENGE_FALLBACK:
        progress.current.isFallback = true;
        clearTimeout(drawing.current);
        return setCovered(false);
      case ACTIONS.CHALLENGE_ERROR:
        cover();
        return progress.current.hasStarted ? onError(new PaymentError('Payment error')) : missPage();
      case ACTIONS.CHALLENGE_TIMEOUT:
        cover();
        return onTimeout();
      default:
        return log('Unhandled 3DS event', { action });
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
      // On phones, frames inside the page can post messages too, but they don't know the key. Events after an approval
      // change nothing.
      if (message?.key !== pageKey || !isOpen.current || progress.current.isApproved) return;
      log('3DS event', { action: message.action });
      act(message.action, message.data);
    },
    /** After `fallback` the bank uses pages of its own, and ends with a redirect that holds the transaction's token. */
    follow(url: string) {
      if (!progress.current.isFallback) return;
      const token = new URLSearchParams(url.split('?')[1]).get('transaction_token');
      if (token) void succeed(token);
    },
    /** Called when the page fails to load, or when the phone has ended it while the customer was in the bank's app. */
    lose() {
      const { hasStarted, isApproved } = progress.current;
      if (isOpen.current && hasStarted && !isApproved) onTimeout();
    },
  };
}
