import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { PlatformWebViewHandle } from '@/core/platform/webview';
import { randomKey } from '@/core/randomKey';
import { buildSettings } from '@/core/buildSettings';
import { useIsOpen } from '@/components/hooks';
import { challengePage } from './challengePage';
import { PaymentError } from './PaymentError';
import { useCashbackTopUpLogging } from './useCashbackTopUpLogging';

/** The issuer's page takes a moment to be drawn. */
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
  /** Asks the server to begin, with what the page tells of the browser. Nothing comes back if no bank has to be asked. */
  onStart: (
    browser: string,
  ) => Promise<{ transactionToken: string; environmentKey?: string } | null | undefined | void>;
  /** The bank has agreed; the server ends the transaction. */
  onSuccess: (transactionToken: string) => Promise<void>;
  /** The server ends the step in which the bank gets to know the browser, and gives what the page goes on with. */
  onTriggerCompletion: (transactionToken: string) => Promise<string | null | undefined>;
  onError: (error: unknown) => void;
  /** Somebody has waited too long for somebody else, so that nobody knows the outcome. */
  onTimeout: () => void;
};

function parse(text: string): { key?: string; action?: string; data?: string } | null {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

/** One card transaction, from the page's first word to the bank's last one. */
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
      // A page that begins again doesn't pay again.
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

  /** Nobody was asked for anything yet. */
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

  // Without its script the page says nothing at all.
  const giveUp = useEffectEvent(missPage);
  useEffect(() => {
    if (isBegun) return undefined;
    const timer = setTimeout(giveUp, buildSettings.requestLimit);
    return () => clearTimeout(timer);
  }, [isBegun]);
  useEffect(() => () => clearTimeout(drawing.current), []);

  return {
    view,
    // Made once: another page would be another payment.
    html: useState(() => challengePage(pageKey))[0],
    isCovered,
    hear(text: string) {
      const message = parse(text);
      // On phones, the frames inside the page can post as well. What follows an approval changes nothing.
      if (message?.key !== pageKey || !isOpen.current || progress.current.isApproved) return;
      log('3DS event', { action: message.action });
      act(message.action, message.data);
    },
    /** A bank that asks in pages of its own ends at an address with the transaction in it. */
    follow(url: string) {
      if (!progress.current.isFallback) return;
      const token = new URLSearchParams(url.split('?')[1]).get('transaction_token');
      if (token) void succeed(token);
    },
    /** Such a page can be out of reach, and the phone may end any while the customer is in the bank's app. */
    lose() {
      const { hasStarted, isApproved } = progress.current;
      if (isOpen.current && hasStarted && !isApproved) onTimeout();
    },
  };
}
