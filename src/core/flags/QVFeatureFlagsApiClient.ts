import type { EvaluationContext, FlagValue } from '@openfeature/web-sdk';
import { customerStore } from '@/core/platform/storage/customerStore';
import { atomWithPersistence } from '@/core/state/atomWithPersistence';
import { store } from '@/core/state/store';

export type Flags = Record<string, { value: FlagValue; variant?: string }>;

type Answer = { context: EvaluationContext; flags: Flags };

/** Fetches the flags of one application from the flag service, and stores the last response. */
export class QVFeatureFlagsApiClient {
  private readonly answerAtom;
  private readonly url: string;
  private readonly application: string;

  constructor(url: string, application: string) {
    this.url = url;
    this.application = application;
    this.answerAtom = atomWithPersistence<Answer | null>(`flags-${application}`, null, customerStore());
  }

  async fetchFlags(context: EvaluationContext, signal: AbortSignal): Promise<Flags> {
    const response = await fetch(this.url, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ application: this.application, context }),
      signal,
    });
    if (!response.ok) throw new Error(`The flag service answered ${response.status}`);
    const { flags } = await response.json();
    if (typeof flags !== 'object' || !flags) throw new Error('The flag service gave no flags');
    return flags;
  }

  /** Stores the flags for the next start, in place of the last customer's. */
  keep(answer: Answer) {
    store.set(this.answerAtom, answer);
  }

  /** The stored flags, if they were fetched for the same context. */
  recall(context: EvaluationContext) {
    const answer = store.get(this.answerAtom);
    return JSON.stringify(answer?.context) === JSON.stringify(context) ? answer?.flags : undefined;
  }
}
