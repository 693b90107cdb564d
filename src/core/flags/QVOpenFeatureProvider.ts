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
import { onRecovery } from '@/core/recovery';
import { buildSettings } from '@/core/buildSettings';
import { inTime } from './inTime';
import type { Flags, QVFeatureFlagsApiClient } from './QVFeatureFlagsApiClient';

const kindOf = (value: FlagValue) => (Array.isArray(value) ? 'list' : typeof value);

/**
 * Fetches the flags. If screens wait for them, the provider starts with the stored flags. Without stored flags it
 * fails after a time limit, and the defaults apply. A late response still counts, and a failed request is repeated on
 * recovery.
 */
export class QVOpenFeatureProvider implements Provider {
  readonly metadata = { name: 'QV' };
  readonly runsOn = 'client';
  readonly events = new OpenFeatureEventEmitter();
  flags: Flags = {};
  private readonly closing = new AbortController();
  private stopRecovery = () => {};
  private readonly api: QVFeatureFlagsApiClient;
  private readonly isAwaited: boolean;

  constructor(api: QVFeatureFlagsApiClient, isAwaited: boolean, context: EvaluationContext) {
    this.api = api;
    this.isAwaited = isAwaited;
    const lastFlags = isAwaited && api.recall(context);
    if (!lastFlags) return;
    this.flags = lastFlags;
    // OpenFeature takes a provider without this method as ready.
    this.initialize = undefined;
    // The request waits until the screen with the stored flags has been drawn.
    void Promise.resolve()
      .then(() => this.ask(context))
      .then(this.showLate, ({ message }) => this.events.emit(ProviderEvents.Error, { message }));
  }

  initialize?: Provider['initialize'] = async (context = {}) => {
    const answer = this.ask(context);
    if (!this.isAwaited) return answer;
    try {
      return await inTime(answer);
    } catch (error) {
      answer.then(this.showLate, () => {});
      throw error;
    }
  };

  async onClose() {
    // Ends the request, which is no failure to report.
    this.events.removeAllHandlers();
    this.closing.abort();
    this.stopRecovery();
  }

  private readonly showLate = () => this.events.emit(ProviderEvents.Ready);

  private async ask(context: EvaluationContext) {
    this.stopRecovery();
    const expectNone = () => {
      if (this.closing.signal.aborted) return;
      this.stopRecovery();
      this.stopRecovery = onRecovery(() => void this.ask(context).then(this.showLate, () => {}));
    };
    const timer = setTimeout(expectNone, buildSettings.requestLimit);
    try {
      const flags = await this.api.fetchFlags(context, this.closing.signal);
      this.stopRecovery();
      this.flags = flags;
      if (this.isAwaited) this.api.keep({ context, flags });
    } catch (error) {
      expectNone();
      throw error;
    } finally {
      clearTimeout(timer);
    }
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
