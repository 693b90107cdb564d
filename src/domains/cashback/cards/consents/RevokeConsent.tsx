/*
 * Asks the customer to confirm that a service loses its access, and starts the revocation.
 * `useRevokeConsent` supplies the consent, the action and its progress, so this component only
 * turns them into a screen. A consent that isn't found after loading gets a page without a button.
 */
import { View } from 'react-native';
import { FirstMoment } from '@/components/display';
import { EmptyPage } from '@/components/empty-page';
import { PageLoader } from '@/components/loading';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { Button, makeStyles, Typography } from '@/design-system/first';
import { NotFoundIllustration } from '@/design-system/illustrations';
import { useRevokeConsent } from './useRevokeConsent';

export const TEST = {
  SCREEN: 'open-banking-revoke-consent-screen',
  BUTTON: 'open-banking-revoke-consent-button',
};

/**
 * Shown by the early loader and by the response handler, so the wait looks the same to the
 * customer in both.
 */
const LOADING = 'Loading your open banking consent';

/** Revokes a service's access to the account. */
export function RevokeConsent() {
  const styles = useStyles();
  // The hook runs before the early return, so the order of hooks is the same whether or not the
  // feature is offered.
  const { isOffered, response, consent, revoke, isRevoking, hasFailed } = useRevokeConsent();
  if (!isOffered) return <PageLoader title={LOADING} />;
  // Applies only while nothing is being sent. A retry after a failure reads "Revoking access"
  // first, and returns to the failure text if `hasFailed` is still set afterwards.
  const label = hasFailed ? 'Revoke failed... try again' : 'Revoke access';
  return (
    <NavigationContainer title="Revoke open banking consent">
      <ResponseHandler data={response} title={LOADING}>
        {consent ? (
          <View testID={TEST.SCREEN} style={styles.page}>
            <View style={styles.text}>
              <Typography>
                You are revoking access permissions for{' '}
                <Typography variant="bodyHighlight">{consent.tppName}</Typography>. This means that the
                service will no longer be able to access your cashback card data.
              </Typography>
              <Typography>Are you sure you want to remove access to this service?</Typography>
            </View>
            <Button testID={TEST.BUTTON} disabled={isRevoking} onPress={revoke}>
              {isRevoking ? 'Revoking access' : label}
            </Button>
            <FirstMoment />
          </View>
        ) : (
          <EmptyPage picture={NotFoundIllustration}>
            Your open banking consent could not be found and cannot be revoked at this time.
          </EmptyPage>
        )}
      </ResponseHandler>
    </NavigationContainer>
  );
}

/**
 * `text` takes the spare height, which pushes the button to the bottom of a tall screen.
 */
const useStyles = makeStyles((theme) => ({
  page: { flexGrow: 1, gap: theme.spacing(3), padding: theme.spacing(2) },
  text: { flexGrow: 1, gap: theme.spacing(2) },
}));
