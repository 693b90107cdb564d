/*
 * Fills the shared feedback dialog with the texts for the home screen and connects its buttons to
 * the survey's state. Closing and finishing do the same thing, while "Maybe later" also records
 * that the survey was put off. Sending the stars doesn't close the dialog by itself.
 */
import { FeedbackModal } from '@/components/feedback-modal';
import { ServicesIllustration } from '@/design-system/illustrations';
import { useDashboardFeedback } from './useDashboardFeedback';

/** The survey about the home screen. */
export function DashboardFeedback() {
  const { close, putOff, submit } = useDashboardFeedback();
  return (
    <FeedbackModal
      title="What do you think of the new home screen?"
      paragraphOne="We recently updated our home screen to a new dashboard view, so you can see all your services at a glance."
      paragraphTwo="We’d love to know what you think."
      imgLight={ServicesIllustration}
      handleClose={close}
      handleFinish={close}
      handleMaybeLater={putOff}
      starSubmitCallback={submit}
    />
  );
}
