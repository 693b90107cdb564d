/**
 * Replaces the unused parts of the crash reporter: screen recording, feedback forms and profiling, a tenth of the app's
 * code. The reporter calls some of them while it starts.
 */
const nothing = () => ({});

export const buildFeedbackIntegration = () => nothing;
export const feedbackModalIntegration = nothing;
export const feedbackScreenshotIntegration = nothing;
export const getFeedback = nothing;
export const sendFeedback = nothing;
export const getReplay = nothing;
export const replayIntegration = nothing;
export const replayCanvasIntegration = nothing;
export const FeedbackFormProvider = nothing;
export const MOBILE_REPLAY_INTEGRATION_NAME = 'MobileReplay';
export const mobileReplayIntegration = nothing;
export const serializeNetworkDetailUrlsForNative = nothing;
export const hermesProfilingIntegration = nothing;
export const turboModuleContextIntegration = () => ({ name: 'TurboModuleContext' });
