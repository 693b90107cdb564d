/*
 * Asks a yes or no question below some advice and shows what follows from the answer. The answer
 * lives in this component and is not sent anywhere. A "Yes" gives the same result whatever the
 * props are, while a "No" depends on them: the contact options, a button to the next page, or
 * both.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { TabRoutes, useNavigation } from '@/core/navigation';
import { callCustomerServices } from '@/components/calling';
import { ColorfulHeading } from '@/components/display';
import { Button, makeStyles, RadioButton, TextLink, Typography } from '@/design-system/first';
import { ContactUs } from '@/domains/support';

/**
 * `Blocks` passes one of the two. With neither, a "No" is marked as chosen and nothing appears
 * below it.
 */
type Props = {
  /** Opens the next page after a "No". */
  showNextButtonCTA?: () => void;
  /** Shows the ways to contact the supplier after a "No". */
  showContactUsInfo?: boolean;
};

/** Asks whether the advice has solved the problem. */
export function FeedbackSection({ showNextButtonCTA, showContactUsInfo }: Props) {
  const styles = useStyles();
  const { openTab } = useNavigation();
  // Undefined until the first press, so neither button starts out checked and nothing follows the
  // question. Customers can change their answer, which swaps the part below.
  const [answer, setAnswer] = useState<'YES' | 'NO'>();
  return (
    <View style={styles.section}>
      <ColorfulHeading size="h4">Did this solve your problem?</ColorfulHeading>
      <View style={styles.answers} role="radiogroup">
        <View style={styles.answer}>
          <RadioButton
            mode="button"
            label="Yes"
            checked={answer === 'YES'}
            onPress={() => setAnswer('YES')}
          />
        </View>
        <View style={styles.answer}>
          <RadioButton mode="button" label="No" checked={answer === 'NO'} onPress={() => setAnswer('NO')} />
        </View>
      </View>
      {answer === 'YES' && (
        <>
          <Typography aria-live="polite">
            That&apos;s great news! 🎉 We&apos;re glad that you&apos;re up and running.
          </Typography>
          <TextLink style={styles.link} onPress={() => openTab(TabRoutes.Home)}>
            Back to Home
          </TextLink>
        </>
      )}
      {answer === 'NO' && showContactUsInfo && (
        <>
          <ColorfulHeading size="h4">Still need some help?</ColorfulHeading>
          <ContactUs
            title="Don't worry, let's get you through to our support team."
            showEmailUs={false}
            onCallUsPress={callCustomerServices}
          />
        </>
      )}
      {answer === 'NO' && showNextButtonCTA && <Button onPress={showNextButtonCTA}>Next</Button>}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  section: { gap: spacing(2), marginTop: spacing(2) },
  answers: { flexDirection: 'row', gap: spacing(2) },
  answer: { flex: 1 },
  link: { alignSelf: 'center', padding: spacing(1) },
}));
