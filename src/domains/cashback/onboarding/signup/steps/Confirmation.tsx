/*
 * Shows the order for a last check and lets the customer submit it once the terms are accepted.
 * The people, address and submission state come in as props, and submitting or going back is
 * handed to the caller, so the only state kept here is the agreement. Fees works out the prices
 * from the number of exempt months.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { openURL } from '@/components/calling';
import { Alert, Button, Checkbox, TextLink, Typography } from '@/design-system/first';
import { CONTACT_URL, TERMS_URL } from '../../../shared/constants';
import { useTrackCashbackNewServiceReviewPageViewedOnce } from '../../analytics';
import type { CardHolder } from '../cardHolder';
import { FAILURE } from '../cardOrder';
import { Fees } from './Fees';
import { SummaryRow, Section } from './Section';
import { SignupStep } from './SignupStep';

export const TEST = {
  SCREEN: 'signup-confirmation',
  AGREE: 'signup-confirmation-agree-terms',
  SUBMIT: 'signup-confirmation-submit',
};

type Props = {
  mainCardHolder: CardHolder;
  additionalCardHolder?: CardHolder;
  /**
   * The lines and then the postcode are joined with line breaks into a single text.
   */
  deliveryAddress: { lines: readonly string[]; postcode: string };
  monthsExemptFromCharges: number;
  /**
   * Shows the FAILURE alert above the button. The button stays usable, so the customer can submit
   * again.
   */
  hasSubmissionError: boolean;
  /**
   * Disables the button and changes its text while the order runs, so that a second press can't
   * send it twice.
   */
  isSubmitting: boolean;
  onGoBack: () => void;
  onSubmit: () => void;
};

/** Step 3: a summary of the order, with its fees and terms. */
export function Confirmation({
  mainCardHolder,
  additionalCardHolder,
  deliveryAddress,
  monthsExemptFromCharges,
  hasSubmissionError,
  isSubmitting,
  onGoBack,
  onSubmit,
}: Props) {
  // Starts as false on each mount, so a customer who leaves this step and comes back to a new
  // instance has to agree again before the button is enabled.
  const [hasAgreed, setAgreed] = useState(false);
  const track = useTrackCashbackNewServiceReviewPageViewedOnce();
  // The effect event calls the latest track without being a dependency, so the effect below can
  // keep an empty list and run on mount only, not on each render.
  const trackView = useEffectEvent(() => track());
  useEffect(() => trackView(), []);
  // The Terms link sits inside the checkbox's label, so the checkbox also offers opening the terms
  // as an accessibility action of its own. Both ways lead to TERMS_URL and leave the agreement as
  // it is.
  return (
    <SignupStep
      testID={TEST.SCREEN}
      current={3}
      onGoBack={onGoBack}
      actions={
        <>
          {hasSubmissionError && (
            <Alert variant="error" icon>
              {FAILURE}
            </Alert>
          )}
          <Button testID={TEST.SUBMIT} disabled={!hasAgreed || isSubmitting} onPress={onSubmit}>
            {isSubmitting ? 'Submitting your order...' : 'Confirm order'}
          </Button>
        </>
      }
    >
      <Person title="Main cardholder" person={mainCardHolder} />
      {additionalCardHolder && <Person title="Additional cardholder" person={additionalCardHolder} />}
      <Section title="Card delivery address">
        <Typography variant="bodyHighlight">
          {[...deliveryAddress.lines, deliveryAddress.postcode].join('\n')}
        </Typography>
        <Typography variant="small">
          To update your address, please{' '}
          <TextLink variant="small" onPress={() => openURL(CONTACT_URL)}>
            contact us
          </TextLink>
          .
        </Typography>
      </Section>
      <Fees monthsExemptFromCharges={monthsExemptFromCharges} />
      <Section title="Terms & Conditions" isLast>
        <Checkbox
          testID={TEST.AGREE}
          mode="button"
          align="flex-start"
          checked={hasAgreed}
          onPress={() => setAgreed(!hasAgreed)}
          accessibilityActions={[{ name: 'terms', label: 'Read the Terms & Conditions' }]}
          onAccessibilityAction={() => openURL(TERMS_URL)}
          label={
            <Typography variant={hasAgreed ? 'bodyHighlight' : 'body'}>
              I agree to the Quorvane Cashback Card{' '}
              <TextLink variant={hasAgreed ? 'bodyHighlight' : 'body'} onPress={() => openURL(TERMS_URL)}>
                Terms & Conditions
              </TextLink>
              .
            </Typography>
          }
        />
      </Section>
    </SignupStep>
  );
}

/**
 * Names are trimmed here because the additional cardholder's details can be the raw form entries:
 * the trim in validation changes only its own result, not what was typed. The name is built as one
 * string since SummaryRow accepts nothing else.
 */
const Person = ({ title, person }: { title: string; person: CardHolder }) => (
  <Section title={title}>
    <SummaryRow label="Name">{`${person.firstName.trim()} ${person.lastName.trim()}`}</SummaryRow>
    <SummaryRow label="Date of birth">{person.dateOfBirth}</SummaryRow>
    <SummaryRow label="Mobile number">{person.mobile}</SummaryRow>
    <SummaryRow label="Email address">{person.email}</SummaryRow>
  </Section>
);
