/*
 * Takes the customer from a rating to thanks, with a form in between if the article didn't help.
 * The rating is merely tracked, whereas the form's entries are also sent through
 * `customerFeedback`. `useSaveFeedback` holds the sending and whether it has succeeded, and the
 * component decides from that and the answer what to show. The contact options stay visible
 * throughout.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAccount } from '@/core/session/state/account';
import { useAction } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import { Button, makeStyles, Typography } from '@/design-system/first';
import {
  helpArticleEntity,
  useTrackHelpArticleFeedbackSubmitted,
  useTrackHelpArticleRated,
} from '../analytics';
import { ContactUs } from '../contact/ContactUs';
import { useContactScreens } from '../contact/useContactScreens';
import { useMessenger } from '../contact/useMessenger';
import { ArticleFeedbackForm, type FeedbackValues } from './ArticleFeedbackForm';
import { customerFeedback } from './customerFeedback';
import type { Article } from './types';

function useSaveFeedback({ id, title, intent }: Article) {
  const trackSubmitted = useTrackHelpArticleFeedbackSubmitted();
  const { accountNumber } = useAccount();
  const [isSent, setSent] = useState(false);
  // The article's id is the subject, so a change for one article isn't mistaken for that of
  // another.
  const action = useAction(customerFeedback, id, {
    onDone() {
      // Set on success alone, so after a failure the form remains with its entries.
      setSent(true);
      void InfoAlert('Feedback sent', 'Your feedback has been successfully sent!');
    },
  });

  const submit = (values: FeedbackValues) => {
    const article = { article_id: id, article_title: title, article_intent: intent ?? '' };
    // Tracking depends on an account number, but sending below doesn't. The event is tracked
    // before the outcome is known, so it counts submissions, not successes.
    if (accountNumber) {
      trackSubmitted(
        { feedback_category: values.feedback, feedback_detail: values.freetext },
        { contexts: [helpArticleEntity(article)] },
      );
    }
    action.run({ id, ...values });
  };
  return { isSent, action, submit };
}

/** Asks whether an article has helped, and offers the ways to contact the supplier. */
export function Feedback({ article }: { article: Article }) {
  const styles = useStyles();
  const [answer, setAnswer] = useState<'Yes' | 'No'>();
  // What remains after taking out `isSent` is `action` and `submit`, the two props of the form.
  const { isSent, ...sending } = useSaveFeedback(article);
  const trackRated = useTrackHelpArticleRated();
  // An article without a category passes an empty name.
  const messenger = useMessenger(article.content?.faqCategory?.name ?? '');

  // Returns a press handler, so `rate('Yes')` in the markup tracks nothing until the press.
  // Setting the answer removes both buttons, so an article is rated once for as long as this
  // component is mounted.
  const rate = (rating: 'Yes' | 'No') => () => {
    setAnswer(rating);
    const about = { article_id: article.id, article_title: article.title, article_revision: '' };
    trackRated({ rating }, { contexts: [helpArticleEntity(about)] });
  };
  // After "Yes" the thanks appear at once. After "No" the form comes first, and `isSent` then
  // swaps it for the thanks.
  return (
    <View style={styles.section}>
      <Typography variant="h4" role="heading">
        Was this article helpful?
      </Typography>
      {!answer && (
        <View style={styles.answers}>
          <Button mode="outlined" style={styles.answer} onPress={rate('Yes')}>
            Yes
          </Button>
          <Button mode="outlined" style={styles.answer} onPress={rate('No')}>
            No
          </Button>
        </View>
      )}
      {answer === 'No' && !isSent && <ArticleFeedbackForm {...sending} />}
      {(answer === 'Yes' || isSent) && <Typography aria-live="polite">Thanks for your feedback!</Typography>}
      <View style={styles.contact}>
        <ContactUs title="Still need help?" article={article} {...useContactScreens()} {...messenger} />
      </View>
    </View>
  );
}

/**
 * The minimum width gives the short words "Yes" and "No" buttons of similar size.
 */
const useStyles = makeStyles(({ spacing }) => ({
  section: { gap: spacing(2), padding: spacing(2) },
  answers: { flexDirection: 'row', gap: spacing(2) },
  answer: { minWidth: 96 },
  contact: { marginTop: spacing(2) },
}));
