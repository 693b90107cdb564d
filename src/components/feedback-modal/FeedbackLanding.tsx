/*
 * Invites the customer to a survey with a title, a picture and up to two paragraphs. It holds no
 * state: one button reports the start, the other a refusal for now, and the caller decides what
 * follows.
 */
import type { ComponentType } from 'react';
import { Button, makeStyles, Typography, useDynamicValue } from '@/design-system/first';

/**
 * Must accept a size, since the landing draws it at 246 by 246.
 */
type Drawing = ComponentType<{ width: number; height: number }>;

export type FeedbackLandingProps = {
  title?: string;
  imgLight?: Drawing;
  /** By default, `imgLight` serves dark mode too. */
  imgDark?: Drawing;
  /**
   * Each paragraph serves as its own React key, so the two texts must differ. A missing one leaves
   * no gap.
   */
  paragraphOne?: string;
  paragraphTwo?: string;
  /**
   * Optional, but "Maybe later" shows with or without it.
   */
  handleMaybeLater?: () => void;
  onStart: () => void;
};

export function FeedbackLanding({
  title,
  imgLight,
  imgDark,
  paragraphOne,
  paragraphTwo,
  handleMaybeLater,
  onStart,
}: FeedbackLandingProps) {
  const styles = useStyles();
  // Undefined if there is no picture, which is then left out. The capital letter matters: JSX
  // would take a lower-case name for a built-in element.
  const Picture = useDynamicValue(imgLight, imgDark) as Drawing | undefined;
  return (
    <>
      <Typography variant="h3" role="heading" textAlign="center">
        {title}
      </Typography>
      {Picture && <Picture width={246} height={246} />}
      {[paragraphOne, paragraphTwo].map(
        (text) =>
          text && (
            <Typography key={text} textAlign="center" gutterBottom={2}>
              {text}
            </Typography>
          ),
      )}
      <Button onPress={onStart} style={styles.button}>
        Leave feedback
      </Button>
      <Button mode="text" onPress={handleMaybeLater} style={styles.button}>
        Maybe later
      </Button>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  button: { alignSelf: 'stretch', marginTop: spacing(1) },
}));
