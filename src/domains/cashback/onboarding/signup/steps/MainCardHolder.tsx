/*
 * Lets the customer settle who the main cardholder is and answer whether to add another person.
 * The choices are stored in the holders object from useCardHolders, so they outlive this screen,
 * while the open help topic is local. The parts depend on each other in order: a main cardholder
 * with valid details reveals the question about an additional one, and an answer to it enables the
 * Next button.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button, IconButton, makeStyles, RadioButton, Typography } from '@/design-system/first';
import { InformationMediumContainedIcon } from '@/design-system/icons';
import { useTrackCashbackNewServiceMainCardholderSelected } from '../../analytics';
import { fullName, prepareAccountHolderInput } from '../cardHolder';
import type { CardHolders } from '../useCardHolders';
import { CardHolderError } from './CardHolderError';
import { HelpSheet, type Topic } from './HelpSheet';
import { HolderChoice, HolderChoices } from './HolderChoice';
import { SignupStep } from './SignupStep';

export const TEST = {
  SCREEN: 'signup-main-cardholder',
  SINGLE: 'signup-main-cardholder-single',
  SELECT: 'signup-main-cardholder-select',
  YES: 'signup-main-cardholder-additional-yes',
  NO: 'signup-main-cardholder-additional-no',
  SUBMIT: 'signup-main-cardholder-submit',
};

type Props = { holders: CardHolders; onContinue: () => void; onGoBack: () => void };

/** Step 1: the main cardholder, and whether there will be an additional one. */
export function MainCardHolder({ holders, onContinue, onGoBack }: Props) {
  const styles = useStyles();
  // With a single account holder, main and mainId are set without any press. hasMain is stricter
  // than main: the person is known, and their details also pass cardHolderValidation.
  const { accountHolders, main, mainId, hasMain, additionalRequired } = holders;
  // Undefined keeps the help sheet closed. The two headings set their own topic, and closing
  // clears it.
  const [help, setHelp] = useState<Topic>();
  const trackSelected = useTrackCashbackNewServiceMainCardholderSelected();
  // Used only when there is no list to choose from. It is undefined if there are no account
  // holders, hence the check before fullName.
  const [only] = accountHolders;
  // Next compares additionalRequired with undefined because false is a valid answer: No enables
  // the button just as Yes does. The answer survives a change of the main cardholder. If someone
  // with incomplete details is chosen after answering Yes, hasMain turns false, which hides the
  // question and disables Next although the answer is still stored. In the list, each choice
  // receives the error about main as its child, but HolderChoice shows it only under the checked
  // one. A single holder has no such choice, so the error follows the card instead.
  return (
    <SignupStep
      testID={TEST.SCREEN}
      current={1}
      onGoBack={onGoBack}
      actions={
        <Button
          testID={TEST.SUBMIT}
          disabled={!hasMain || additionalRequired === undefined}
          onPress={() => {
            // Tracked when the customer moves on, not on each selection, so trying several people
            // counts once. It is also sent when there was only one person and nothing to select.
            trackSelected();
            onContinue();
          }}
        >
          Next
        </Button>
      }
    >
      {accountHolders.length > 1 ? (
        <>
          <Heading onHelp={() => setHelp('main')}>Main cardholder</Heading>
          <HolderChoices label="Main cardholder">
            {accountHolders.map((holder) => (
              <HolderChoice
                key={holder.id}
                testID={`${TEST.SELECT}-${holder.id}`}
                name={fullName(holder)}
                dateOfBirth={prepareAccountHolderInput(holder).dateOfBirth}
                checked={holder.id === mainId}
                onPress={() => holders.chooseMain(holder.id)}
              >
                {main && !hasMain && <CardHolderError holder={main} />}
              </HolderChoice>
            ))}
          </HolderChoices>
        </>
      ) : (
        <View testID={TEST.SINGLE} style={styles.single}>
          <Typography variant="small">Full name:</Typography>
          <Typography variant="bodyHighlight" gutterBottom>
            {only && fullName(only)}
          </Typography>
          <Typography variant="small">Date of birth:</Typography>
          <Typography variant="bodyHighlight">{main?.dateOfBirth}</Typography>
        </View>
      )}
      {accountHolders.length === 1 && main && !hasMain && <CardHolderError holder={main} />}
      {hasMain && (
        <>
          <Heading onHelp={() => setHelp('additional')}>Additional cardholder</Heading>
          <Typography variant="bodyHighlight">Would you like to add an additional cardholder?</Typography>
          <View role="radiogroup" aria-label="Additional cardholder" style={styles.answers}>
            {[true, false].map((answer) => (
              <View key={String(answer)} style={styles.answer}>
                <RadioButton
                  testID={answer ? TEST.YES : TEST.NO}
                  mode="button"
                  reverse
                  label={answer ? 'Yes' : 'No'}
                  checked={additionalRequired === answer}
                  onPress={() => holders.setAdditionalRequired(answer)}
                />
              </View>
            ))}
          </View>
        </>
      )}
      <HelpSheet topic={help} onClose={() => setHelp(undefined)} />
    </SignupStep>
  );
}

/**
 * The children must be a plain string, because the help button's label is built from it: Main
 * cardholder gives "About the main cardholder".
 */
function Heading({ children, onHelp }: { children: string; onHelp: () => void }) {
  const styles = useStyles();
  return (
    <View style={styles.heading}>
      <Typography variant="h3" role="heading">
        {children}
      </Typography>
      <IconButton
        icon={InformationMediumContainedIcon}
        label={`About the ${children.toLowerCase()}`}
        onPress={onHelp}
      />
    </View>
  );
}

/**
 * Each answer has flex 1, so Yes and No share the row equally.
 */
const useStyles = makeStyles(({ card, roundness, spacing }) => ({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  single: { padding: spacing(2), borderRadius: roundness, backgroundColor: card.background },
  answers: { flexDirection: 'row', gap: spacing(2) },
  answer: { flex: 1 },
}));
