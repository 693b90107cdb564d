/**
 * In place of what the crash reporter brings to film screens and ask for feedback: a tenth of the app's code, which
 * nothing here uses. Its index calls some of them while it loads.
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
export const FeedbackWidgetProvider = nothing;
