/*
 * Holds the current step of the survey and shows the one section that belongs to it, under a close
 * button that stays in all steps. The landing and the rating report back when they are done, and
 * the modal then moves on. Closing and finishing are only passed to the caller, since the modal
 * doesn't hide itself.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { makeDynamicStyles, Pressable, surfaces, useTheme } from '@/design-system/first';
import { KeyboardSpace } from '@/components/navigation-container';
import { CloseMediumIcon } from '@/design-system/icons';
import {
  type FeedbackFeature,
  FeedbackFeatureType,
  type FeedbackSection,
  FeedbackSections,
} from './feedback';
import { FeedbackLanding, type FeedbackLandingProps } from './FeedbackLanding';
import { FeedbackStarRating, type FeedbackStarRatingProps } from './FeedbackStarRating';
import { FeedbackSuccess } from './FeedbackSuccess';

/**
 * Leaves out `onStart` and `onSubmitted`, because the modal sets these itself to change the step.
 * The other props of both sections go through `others`, so one `title` serves the landing and the
 * rating alike.
 */
type Props = Omit<FeedbackLandingProps, 'onStart'> &
  Omit<FeedbackStarRatingProps, 'onSubmitted'> & {
    /**
     * Read at mounting only. A later change of this prop doesn't move the survey.
     */
    initialSection?: FeedbackSection;
    /**
     * Ends up as a word in the text of the last step.
     */
    feedbackFeatureType?: FeedbackFeature;
    /**
     * Called by the cross at the top, in whichever step the survey is.
     */
    handleClose?: () => void;
    /**
     * Called by "Close survey" in the last step, not when the rating is submitted.
     */
    handleFinish?: () => void;
  };

/** A survey in three steps: invitation, rating, thanks. Its caller decides when it shows and where the answer goes. */
export function FeedbackModal({
  initialSection = FeedbackSections.Landing,
  feedbackFeatureType = FeedbackFeatureType.App,
  handleClose,
  handleFinish,
  ...others
}: Props) {
  const styles = useStyles();
  const { iconButton } = useTheme();
  // Moves forward only, from landing to rating to success; no button leads back.
  const [section, setSection] = useState(initialSection);
  // The section as `key` gives each step a new scroll view, so that it starts at the top instead
  // of at the last step's position. With "handled", a tap on a button works at once while the
  // keyboard is open, where it would otherwise only close the keyboard.
  return (
    <SafeAreaView style={styles.screen}>
      <Pressable aria-label="Close" hitSlop={12} onPress={handleClose} style={styles.close}>
        <CloseMediumIcon color={iconButton.icon} />
      </Pressable>
      <KeyboardSpace>
        <ScrollView
          key={section}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
          contentContainerStyle={styles.content}
        >
          {section === FeedbackSections.Landing && (
            <FeedbackLanding {...others} onStart={() => setSection(FeedbackSections.StarRating)} />
          )}
          {section === FeedbackSections.StarRating && (
            <FeedbackStarRating {...others} onSubmitted={() => setSection(FeedbackSections.Success)} />
          )}
          {section === FeedbackSections.Success && (
            <FeedbackSuccess feature={feedbackFeatureType} onFinish={handleFinish} />
          )}
        </ScrollView>
      </KeyboardSpace>
    </SafeAreaView>
  );
}

const useStyles = makeDynamicStyles(({ spacing }) => ({
  screen: {
    flex: 1,
    paddingHorizontal: spacing(3),
    backgroundColor: surfaces.raised,
  },
  close: { alignSelf: 'flex-end', marginVertical: spacing(2) },
  content: { flexGrow: 1, alignItems: 'center', paddingBottom: spacing(3) },
}));
