import {
  ErrorCode,
  OpenFeatureEventEmitter,
  ProviderEvents,
  StandardResolutionReasons,
  type EvaluationContext,
  type FlagValue,
  type Provider,
  type ResolutionDetails,
} from '@openfeature/web-sdk';
import { inTime } from './inTime';
import type { Flags, QVFeatureFlagsApiClient } from './QVFeatureFlagsApiClient';

const kindOf = (value: FlagValue) => (Array.isArray(value) ? 'list' : typeof value);

/**
 * Asks the flag service once. If screens wait for the flags, it is ready with the last answer if there is one, and
 * otherwise fails after a while; the defaults serve then. An answer that comes later still counts.
 */
export class QVOpenFeatureProvider implements Provider {
  readonly metadata = { name: 'QV' };
  readonly runsOn = 'client';
  readonly events = new OpenFeatureEventEmitter();
  flags: Flags = {};
  private readonly closing = new AbortController();
  private readonly api: QVFeatureFlagsApiClient;
  private readonly isAwaited: boolean;

  constructor(api: QVFeatureFlagsApiClient, isAwaited: boolean) {
    this.api = api;
    this.isAwaited = isAwaited;
  }

  async initialize(context: EvaluationContext = {}) {
    const answer = this.ask(context);
    if (!this.isAwaited) return answer;
    const showLate = () => this.events.emit(ProviderEvents.Ready);
    const lastFlags = this.api.recall(context);
    if (lastFlags) {
      this.flags = lastFlags;
      answer.then(showLate, ({ message }) => this.events.emit(ProviderEvents.Error, { message }));
      return undefined;
    }
    try {
      return await inTime(answer);
    } catch (error) {
      answer.then(showLate, () => {});
      throw error;
    }
  }

  async onClose() {
    this.closing.abort();
  }

  private async ask(context: EvaluationContext) {
    const flags = await this.api.fetchFlags(context, this.closing.signal);
    this.flags = flags;
    if (this.isAwaited) this.api.keep({ context, flags });
  }

  private resolve<Value extends FlagValue>(key: string, defaultValue: Value): ResolutionDetails<Value> {
    const { value = null, variant } = this.flags[key] ?? {};
    if (value === null) return { value: defaultValue, reason: StandardResolutionReasons.DEFAULT };
    if (kindOf(value) !== kindOf(defaultValue)) {
      return {
        value: defaultValue,
        reason: StandardResolutionReasons.ERROR,
        errorCode: ErrorCode.TYPE_MISMATCH,
        errorMessage: `The flag "${key}" is no ${kindOf(defaultValue)}`,
      };
    }
    return { value: value as Value, variant, reason: StandardResolutionReasons.TARGETING_MATCH };
  }

  resolveBooleanEvaluation = this.resolve;
  resolveStringEvaluation = this.resolve;
  resolveNumberEvaluation = this.resolve;
  resolveObjectEvaluation = this.resolve;
}
