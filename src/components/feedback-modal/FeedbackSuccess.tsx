/*
 * Thanks the customer and offers a button that leaves the closing of the survey to the caller.
 */
import { Button, makeStyles, Typography } from '@/design-system/first';
import { ThankYouIllustration } from '@/design-system/illustrations';

/**
 * `feature` goes into the middle of a sentence after "the", so it must read as a noun there: "app"
 * gives "keep improving the app!". The button shows even if `onFinish` is missing.
 */
export function FeedbackSuccess({ feature, onFinish }: { feature: string; onFinish?: () => void }) {
  const styles = useStyles();
  return (
    <>
      <ThankYouIllustration width={131} height={150} style={styles.picture} />
      <Typography variant="h3" role="heading" gutterBottom={2}>
        Thank you
      </Typography>
      <Typography textAlign="center" gutterBottom={2}>
        Thank you for taking the time to give us feedback. What you think matters.
      </Typography>
      <Typography textAlign="center">We'll use it to keep improving the {feature}!</Typography>
      <Button onPress={onFinish} style={styles.button}>
        Close survey
      </Button>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  picture: { marginVertical: spacing(4) },
  button: { alignSelf: 'stretch', marginTop: spacing(4) },
}));
