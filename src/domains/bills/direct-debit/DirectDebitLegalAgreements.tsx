/*
 * Asks the customer to accept the Direct Debit terms before the confirmation step. Ticking the box
 * enables the button, which tracks the acceptance and moves on with the route parameters this
 * screen received. Links in the text open the contact page and the guarantee.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useRouteParams } from '@/core/navigation';
import { BubbleCard } from '@/components/bubble-kit';
import { TextLink } from '@/components/display';
import { useNavigate } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { Checkbox, makeStyles } from '@/design-system/first';
import { Button, Text } from '@/design-system/second';
import { DirectDebitRoutes } from '../routeNames';
import { useTrackDirectDebitTermsAccepted } from '../analytics';

export const TEST = {
  SCREEN: 'direct-debit-legal-agreement-screen',
  CHECKBOX: 'direct-debit-legal-agreement-checkbox',
  CONTINUE_BUTTON: 'direct-debit-legal-agreement-continue-button',
};

export function DirectDebitLegalAgreements() {
  const styles = useStyles();
  // Passed on whole and unread: Confirm takes the bank details from them, and without those it
  // would return the customer to the first step.
  const params = useRouteParams(DirectDebitRoutes.LegalAgreements);
  const navigate = useNavigate();
  const trackTermsAccepted = useTrackDirectDebitTermsAccepted();
  // Starts unticked and lives only in this screen, so a newly opened one asks for agreement again.
  const [termsAgreed, setTermsAgreed] = useState(false);
  // Reached only through the button, which is disabled until the box is ticked, so the event is
  // never sent without agreement.
  const goOn = () => {
    trackTermsAccepted();
    navigate(DirectDebitRoutes.Confirm, params);
  };
  // The links navigate without parameters, since neither page needs the bank details. The explicit
  // spaces around them are needed because JSX drops the white space at a line break.
  return (
    <NavigationContainer title="Your Direct Debit">
      <View testID={TEST.SCREEN} style={styles.page}>
        <Text mb="$4">Please read and confirm the following:</Text>
        <BubbleCard gap="$4">
          <Text>
            I am the named account holder and the only person required to authorise debits on this account.
          </Text>
          <Text>
            I confirm to pay{' '}
            <TextLink size="md" onPress={() => navigate(DirectDebitRoutes.Contact)}>
              Quorvane Ltd
            </TextLink>{' '}
            Direct Debits from this account subject to the safeguards ensured by the{' '}
            <TextLink size="md" onPress={() => navigate(DirectDebitRoutes.Guarantee)}>
              Direct Debit Guarantee
            </TextLink>
            .
          </Text>
        </BubbleCard>
        <Checkbox
          testID={TEST.CHECKBOX}
          align="flex-start"
          gutterBottom
          label="I agree to the above terms."
          checked={termsAgreed}
          onPress={() => setTermsAgreed(!termsAgreed)}
        />
        <Button testID={TEST.CONTINUE_BUTTON} disabled={!termsAgreed} onPress={goOn} style={styles.continue}>
          Continue
        </Button>
      </View>
    </NavigationContainer>
  );
}

/**
 * The automatic top margin moves the button to the bottom of the page, and works only because the
 * page grows to fill the height.
 */
const useStyles = makeStyles(({ spacing }) => ({
  page: { flexGrow: 1, padding: spacing(2) },
  continue: { marginTop: 'auto' },
}));
