/*
 * Draws the feedback modal once for each value of `FeedbackSections`, so that its steps can be
 * seen side by side without going through them.
 */
import { View } from 'react-native';
import { FeedbackModal, FeedbackSections, StarNumber } from '@/components/feedback-modal';
import { BillFeedbackIllustration } from '@/design-system/illustrations';
import { Sample } from '../Sample';

const press = () => {};

/**
 * The value serves as key, title and initial section at once, so a value added to
 * `FeedbackSections` gets a sample without a change here. Each modal has a box 700 high to itself.
 */
export const ComponentsFeedback = () =>
  Object.values(FeedbackSections).map((section) => (
    <Sample key={section} title={section}>
      <View style={{ height: 700 }}>
        <FeedbackModal
          initialSection={section}
          title="What do you think of the new home screen?"
          subtitle="Tap a star to rate it"
          imgLight={BillFeedbackIllustration}
          paragraphOne="We recently updated our home screen to a new dashboard view, so you can see all your services at a glance."
          paragraphTwo="We’d love to know what you think."
          feedbackPositiveMinimum={StarNumber.FOUR}
          handleClose={press}
          handleMaybeLater={press}
          handleFinish={press}
        />
      </View>
    </Sample>
  ));
