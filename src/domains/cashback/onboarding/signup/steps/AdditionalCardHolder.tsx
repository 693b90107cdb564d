/*
 * Lets the customer pick the second cardholder from the other people on the account or enter
 * someone else. The choice and the form live in the holders object passed in, so this step keeps
 * no state of its own. Choosing a person goes through chooseAdditional, hasAdditional unlocks the
 * Next button, and pressing it reports the kind of choice before moving on.
 */
import { Alert, Button, Typography } from '@/design-system/first';
import {
  useTrackCashbackNewServiceAdditionalCardholderAdded,
  useTrackCashbackNewServiceAdditionalCardholderSelected,
} from '../../analytics';
import { fullName, prepareAccountHolderInput } from '../cardHolder';
import { SOMEONE_ELSE, type CardHolders } from '../useCardHolders';
import { CardHolderError } from './CardHolderError';
import { CardHolderForm, ContactFields } from './CardHolderForm';
import { HolderChoice, HolderChoices } from './HolderChoice';
import { SignupStep } from './SignupStep';

/**
 * SELECT is a prefix: the holder's id or SOMEONE_ELSE is appended for each choice.
 */
export const TEST = {
  SCREEN: 'signup-additional-cardholder',
  SELECT: 'signup-additional-cardholder-select',
  SUBMIT: 'signup-additional-cardholder-submit',
};

type Props = { holders: CardHolders; onContinue: () => void; onGoBack: () => void };

/** Step 2: the additional cardholder, either from the account or someone else in the household. */
export function AdditionalCardHolder({ holders, onContinue, onGoBack }: Props) {
  const { form, others, additionalId, hasAdditional } = holders;
  const trackAdded = useTrackCashbackNewServiceAdditionalCardholderAdded();
  const trackSelected = useTrackCashbackNewServiceAdditionalCardholderSelected();
  // Someone entered by hand and someone picked from the account are reported as different events.
  // When there are no others, no choice is offered, so the event depends on the id that holders
  // already has.
  const submit = () => {
    if (additionalId === SOMEONE_ELSE) trackAdded();
    else trackSelected();
    onContinue();
  };
  // Without others on the account the form appears directly. Otherwise each account holder's
  // choice contains either contact fields or an explanation of what is wrong. Those contents come
  // from the one shared form and isAdditionalKnown, not from the holder in the loop, so they
  // describe whoever the form currently holds.
  return (
    <SignupStep
      testID={TEST.SCREEN}
      current={2}
      onGoBack={onGoBack}
      actions={
        <Button testID={TEST.SUBMIT} disabled={!hasAdditional} onPress={submit}>
          Next
        </Button>
      }
    >
      <Typography variant="h3" role="heading">
        Additional cardholder
      </Typography>
      {others.length === 0 ? (
        <SomeoneElse holders={holders} />
      ) : (
        <>
          <Typography variant="bodyHighlight">Choose an additional cardholder</Typography>
          <HolderChoices label="Additional cardholder">
            {others.map((holder) => (
              <HolderChoice
                key={holder.id}
                testID={`${TEST.SELECT}-${holder.id}`}
                name={fullName(holder)}
                dateOfBirth={prepareAccountHolderInput(holder).dateOfBirth}
                checked={holder.id === additionalId}
                onPress={() => holders.chooseAdditional(holder.id)}
              >
                {holders.isAdditionalKnown ? (
                  <ContactFields form={form} />
                ) : (
                  <CardHolderError holder={form.getValues()} />
                )}
              </HolderChoice>
            ))}
            <HolderChoice
              testID={`${TEST.SELECT}-${SOMEONE_ELSE}`}
              name="+ Someone else"
              checked={additionalId === SOMEONE_ELSE}
              onPress={() => holders.chooseAdditional(SOMEONE_ELSE)}
            >
              <SomeoneElse holders={holders} />
            </HolderChoice>
          </HolderChoices>
        </>
      )}
    </SignupStep>
  );
}

/**
 * Used both on its own and inside the last choice. The alert just explains the clash with the main
 * cardholder, while the Next button follows hasAdditional.
 */
const SomeoneElse = ({ holders: { form, isMainAgain } }: { holders: CardHolders }) => (
  <>
    <Typography gutterBottom>
      Additional cardholders must be 18 years or older and live at your current address.
    </Typography>
    <CardHolderForm form={form} />
    {isMainAgain && (
      <Alert variant="error" icon>
        This is the main cardholder, who gets a card already.
      </Alert>
    )}
  </>
);
