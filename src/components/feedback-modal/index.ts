export {
  FeedbackFeatureType,
  type FeedbackOption,
  FeedbackSections,
  type FeedbackSubmission,
  StarNumber,
} from './feedback';
export { FeedbackModal } from './FeedbackModal';
