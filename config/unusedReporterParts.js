/**
 * In place of what the crash reporter brings to film screens and ask for feedback: a tenth of the app's code, which
 * nothing here uses. Its index calls some of them while it loads.
 */
const nothing = () => ({});

module.exports = {
  buildFeedbackIntegration: () => nothing,
  feedbackModalIntegration: nothing,
  feedbackScreenshotIntegration: nothing,
  getFeedback: nothing,
  sendFeedback: nothing,
  getReplay: nothing,
  replayIntegration: nothing,
  replayCanvasIntegration: nothing,
};
