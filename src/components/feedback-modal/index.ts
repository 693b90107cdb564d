export {
  DEFAULT_FEEDBACK_OPTIONS,
  DefaultStarTextOptions,
  FeedbackFeatureType,
  type FeedbackOption,
  FeedbackSections,
  type FeedbackSubmission,
  getCanSubmitFeedback,
  StarNumber,
} from './feedback';
export { FeedbackModal } from './FeedbackModal';
