/*
 * Chooses what the customer sees for a consent session: a loader, the question, a note that the
 * answer is being sent, or a page saying that the consent can't be found. The session and the
 * means to answer it come from `useConsentSession`, and the form receives the latter unchanged.
 */
import { View } from 'react-native';
import { EmptyPage } from '@/components/empty-page';
import { PageLoader } from '@/components/loading';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { Button, makeStyles } from '@/design-system/first';
import { NotFoundIllustration } from '@/design-system/illustrations';
import { AcceptConsentForm } from './AcceptConsentForm';
import { useConsentSession } from './useConsentSession';

const LOADING = 'Loading your open banking consents';

/** Asks the customer whether another company's service may read their account. */
export function AcceptConsent() {
  const styles = useStyles();
  // The rest, `decision`, is spread into the form, whose props are derived from the same hook's
  // return type.
  const { isOffered, response, ...decision } = useConsentSession();
  // A session without a `tppName` is treated like none, since the question couldn't say who asks.
  // The form is tried before `isSubmitting`, so it stays up while its own answer is sent. The
  // form's key is the session's id, so another session starts with a fresh countdown.
  const session = response.data?.consentSession;
  if (!isOffered) return <PageLoader title={LOADING} />;
  return (
    <NavigationContainer title="Open banking consent" onGoBack={null}>
      <ResponseHandler data={response} title={LOADING}>
        {session?.tppName ? (
          <AcceptConsentForm
            key={session.id}
            tppName={session.tppName}
            expiryTimestamp={session.expiryTimestamp}
            {...decision}
          />
        ) : decision.isSubmitting ? (
          <PageLoader title="Submitting consent..." />
        ) : (
          <View style={styles.page}>
            <EmptyPage picture={NotFoundIllustration}>
              Your open banking consent could not be found and cannot be approved at this time.
            </EmptyPage>
            <Button onPress={decision.leave}>Back to my wallet</Button>
          </View>
        )}
      </ResponseHandler>
    </NavigationContainer>
  );
}

const useStyles = makeStyles((theme) => ({
  page: { flexGrow: 1, gap: theme.spacing(3), padding: theme.spacing(2) },
}));
